/** The bot check, and with it its notice, is for web pages; see the other file. */
export const GoogleReCaptchaPolicies = () => null;
