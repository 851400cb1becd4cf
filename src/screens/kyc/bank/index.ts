export { BankAccountScreen } from './BankAccountScreen';
export { BankSelectionScreen } from './BankSelectionScreen';
export { BankVerificationScreen } from './BankVerificationScreen';
export { BindUnionBankScreen } from './BindUnionBankScreen';
