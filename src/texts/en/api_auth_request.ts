export const api_auth_request = {
  title: 'API Authentication',
  caption: '{{ partner }} wants to access your account',
  permissions_caption: 'It will be able to:',
  allow_access: 'Allow Access',
};
