import { HELP_CENTRE, WEB_APP_URI, WEB_ORIGINS } from './settings';

/** The maker's web site in the environment of this build. Translated paths are put behind it. */
export const HOST_URL = WEB_APP_URI;

/** Where customer service chats. */
export const CHAT_PAGE = `${HOST_URL}/freshchat.html`;

export const LENDING_CAMPAIGN_SITE_LINK = `${HOST_URL}/promotions/yield/`;

export const LENDING_FAQ_LINK = `${HELP_CENTRE}/zh-TW/support/solutions/folders/32000036251`;

/** Where the app is to be had. Scan-to-pay codes begin with it, so that any other camera leads there. */
export const STORE_URL = `${WEB_ORIGINS.production}/app/download?utm_source=website&utm_medium=link_app&utm_campaign=qrcode`;
