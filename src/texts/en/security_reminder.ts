/**
 * Warns about scams around withdrawals in five separately keyed pieces of advice, so a sixth needs
 * a new key in both languages as well as in whatever displays them. The break in `title` puts the
 * notice mark on its own line.
 */
export const security_reminder = {
  title: '【Important Notice】\nWithdrawal Security Reminder',
  description1: 'Do not trust strangers’ emotional declarations and investment advice.',
  description2: 'Safeguard your personal information and account passwords to prevent misuse.',
  description3:
    'Do not transfer funds or cryptocurrencies to others unless it is legitimately intended.',
  description4:
    'Use only official channels for transactions and withdrawals, and avoid third-party platforms.',
  description5:
    'If you sense there are suspicious activities or scams, contact our customer service team immediately.',
  no_reminder_anymore: 'I don’t want to be reminded again.',
  i_understand: 'I Understand',
};
