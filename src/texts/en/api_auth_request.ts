export const api_auth_request = {
  title: 'API Authorization',
  caption: '{{ partner }} wants to access your account',
  permissions_caption: 'Review permissions:',
  allow_access: 'Allow Access',
};
