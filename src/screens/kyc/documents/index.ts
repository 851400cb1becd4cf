export { CorpIDTypeSelectionScreen, IDTypeSelectionScreen } from './IDTypeSelectionScreen';
export { KYCFileScreen } from './KYCFileScreen';
export { PhoneBillSampleScreen } from './PhoneBillSampleScreen';
