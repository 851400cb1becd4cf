/** Whatever a web page holds can be read by anybody, so it has no secret. */
export const CLIENT_ID = process.env.EXPO_PUBLIC_CLIENT_ID ?? 'kestrova-sandbox';
export const CLIENT_SECRET = '';
