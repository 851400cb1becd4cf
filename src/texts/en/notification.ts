/**
 * States in English what the app would notify the user about.
 */
export const notification = {
  purpose_title: 'Get Important Updates',
  purpose_desc:
    'We’ll notify you about verification updates, price alerts and important membership changes.',
};
