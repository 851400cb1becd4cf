// An entry of its own, so that only those who show countries load their table.
export * from './src/forms/countries';
