export const defi = {
  header_title: 'Agree to subscribe',
  title: 'Subscribe for DeFi products',
  body: 'Before transferring funds to subscribe for our DeFi products, please read and agree to the terms and conditions below.',
  agreement: 'I have read and agreed to the <0>$t(form:term_and_condition)</0>',
};
