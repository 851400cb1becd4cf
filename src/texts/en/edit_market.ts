export const edit_market = {
  edit_market_list: 'Edit Market List',
  edit_market_desc: 'Pin your favorite coins to quickly track them anytime.',
};
