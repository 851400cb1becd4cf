import { CUSTODY_WEB, HELP_CENTRE, STORE_PAGES } from '@/services/settings';

export const landing = {
  title: 'Kestrova: Taiwan Digital Asset Exchange - Bitcoin, Ether & Litecoin',
  signUp: 'Sign Up',
  logIn: 'Sign In',
  signUpCompany: 'Open a Corporate Account',
  priceNote: 'ⓘ The following price index is reference price.',
  hero: {
    title: 'Digital assets made simple',
    subtitle: 'Buy, sell and keep crypto with your New Taiwan dollars',
  },
  announcement: {
    caption: 'News',
    title: 'Introducing USD deposit & withdrawal!',
    link: `${HELP_CENTRE}/en/support/solutions/articles/usd-deposit-withdrawal`,
  },
  features: {
    feature1: {
      title: 'Start Small',
      desc: 'Own cryptocurrency with as little as NT$100',
    },
    feature2: {
      title: 'Pay Your Way',
      desc: 'Pay via online banking, ATM and Hi-Life convenience store',
    },
    feature3: {
      title: 'Safe Custody',
      desc1: 'With technology of Tolven, the custody company of our group',
      desc2:
        'Securing user assets with the patented Tolven WS threshold signatures and comprehensive monitoring',
      more: 'Learn more',
      tolven_ws_link: `${CUSTODY_WEB}/en`,
    },
    download: {
      title1: 'Get the Kestrova app',
      title2: 'Trade anytime, anywhere',
      playstore: STORE_PAGES.android,
      appstore: STORE_PAGES.ios,
    },
  },
  faq: {
    title: 'New to Kestrova?',
    step1: {
      link: `${HELP_CENTRE}/en/support/solutions/articles/sign-up`,
      num: 'Step 1',
      title: 'Create an account',
    },
    step2: {
      link: `${HELP_CENTRE}/en/support/solutions/articles/identity-verification`,
      num: 'Step 2',
      title: 'Verify your identity',
    },
    step3: {
      link: `${HELP_CENTRE}/en/support/solutions/articles/bank-account`,
      num: 'Step 3',
      title: 'Bind your bank account',
    },
    step4: {
      link: `${HELP_CENTRE}/en/support/solutions/articles/buy`,
      num: 'Step 4',
      title: 'Buy crypto',
    },
    step5: {
      link: `${HELP_CENTRE}/en/support/solutions/articles/deposit-withdraw`,
      num: 'Step 5',
      title: 'Deposit and withdraw crypto',
    },
    step6: {
      link: `${HELP_CENTRE}/en/support/solutions/articles/sell`,
      num: 'Step 6',
      title: 'Sell crypto',
    },
  },
  steps: {
    title: 'Sign up in three steps',
    step1: 'Create an account with your email',
    step2: 'Verify your phone number',
    step3: 'Upload your ID',
  },
};
