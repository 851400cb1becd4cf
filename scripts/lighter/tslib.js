/** What rxjs asks for to read asynchronous values. Browsers know the word for it. */
export const __asyncValues = (values) => values[Symbol.asyncIterator]();
