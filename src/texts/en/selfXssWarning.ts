/**
 * Warns whoever opens the browser's developer tools against pasting anything there.
 */
export const selfXssWarning = {
  title: 'Stop!',
  desc: 'This is a browser feature intended for developers. If someone told you to copy and paste something here, it is a scam and will give them access to your Kestrova account.',
};
