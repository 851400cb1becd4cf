/** In a browser web pages open in tabs of their own. */
export const WebViewScreen = () => null;
