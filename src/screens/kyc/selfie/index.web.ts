const Nothing = () => null;

/** The web site takes the selfie from a file, so nothing leads here. */
export {
  Nothing as OpenSelfieCameraScreen,
  Nothing as PreviewSelfieScreen,
  Nothing as SelfieExampleScreen,
};
