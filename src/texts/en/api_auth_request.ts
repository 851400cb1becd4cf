export const api_auth_request = {
  title: 'API Authorization',
  caption: '{{ partner }} wants to access your account',
  permissions_caption: 'Review permissions:',
  nothing_asked: 'This link asks for no permission that can be given here.',
  allow_access: 'Allow Access',
};
