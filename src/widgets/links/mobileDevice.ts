/** Whether other apps may be at hand, such as an authenticator. */
export const isMobileDevice = () => true;
