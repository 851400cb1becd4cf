export { OpenSelfieCameraScreen } from './OpenSelfieCameraScreen';
export { PreviewSelfieScreen } from './PreviewSelfieScreen';
export { SelfieExampleScreen } from './SelfieExampleScreen';
