export const device_authorization = {
  nav_title: 'Checking Device Authorization',
  title_pending: 'Device Authorization in Process...',
  title_success: 'Device Authorization Success. Go back to App or Web to sign in again.',
};
