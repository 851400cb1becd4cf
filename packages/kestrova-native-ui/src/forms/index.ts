export {
  filterCountry,
  getCountries,
  getCountryDialCode,
  getCountryFlag,
  getCountryName,
  type Country,
} from './countries';
export { DatePickerSelect } from './DatePickerSelect';
export { diffDays, INITIAL_DATE, isAfter, TW_YEAR_OFFSET } from './dates';
export { Field, type FieldProps } from './Field';
export { getPatterns, type ValidationPattern } from './patterns';
export { Picker, type Choice } from './Picker';
export { PickerSelect } from './PickerSelect';
export { Selector } from './Selector';
export { validate } from './validate';
export { KeycodeInput } from './pin/KeycodeInput';
export { MPinBox } from './pin/MPinBox';
export { QoxNumericKeyboard } from './pin/QoxNumericKeyboard';
export { QoxPinInput } from './pin/QoxPinInput';
