/** How a phone build names itself to the server, for the environment that it was built for. */
export const CLIENT_ID = process.env.EXPO_PUBLIC_CLIENT_ID ?? 'kestrova-sandbox';
export const CLIENT_SECRET = process.env.EXPO_PUBLIC_CLIENT_SECRET ?? 'kestrova-sandbox';
