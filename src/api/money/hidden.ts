/** What stands in place of amounts that are unknown, hidden or left out. */

/** Stands in place of every balance while the user hides them. */
export const HIDDEN_BALANCE = '******';

/** Stands in place of every price, balance or total that is still loading. */
export const LOADING_PLACEHOLDER = ' - -';

/** With small holdings hidden, what is worth less than this is left out. */
export const FILTERED_TWD = 30;

export const FILTERED_USD = 1;
