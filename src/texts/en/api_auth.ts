export const api_auth = {
  title: 'Connect to Kestrova',
  caption: 'Connect with Kestrova API',
  desc1: 'An outside service would like to use your account. To connect it, please complete:',
  steps: '➊ Sign in/sign up Kestrova account\n➋ API Authentication',
  desc2:
    'You can disconnect this service at any time by going to Kestrova website:\n<0>{{ path }}</0>',
  desc2_path: 'Profile → Apps and Websites',
};
