import { STREAM_SERVER } from './settings';

/** The page's own origin answers its requests. */
export const GRAPHQL_URI = '';

/** The stream has the page's host too, unless the build names another one. */
export const WEBSOCKET_URI = STREAM_SERVER ?? window.location.origin.replace(/^http/, 'ws');
