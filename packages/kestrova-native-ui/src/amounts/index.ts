export { AmountCalculator } from './AmountCalculator';
export { AmountField } from './AmountField';
export { AmountInput } from './AmountInput';
export { bothSides } from './bothSides';
export { CryptoSelector } from './CryptoSelector';
export { SingleAmountCalculator } from './SingleAmountCalculator';
export { SingleAmountInputs } from './SingleAmountInputs';
