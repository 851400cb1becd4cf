/** Groups of `count` characters, as account numbers are printed. */
export const addSpaceEveryCount = (text: string | null | undefined, count: number) =>
  (text ?? '').replace(new RegExp(`.{${count}}(?=.)`, 'g'), '$& ').trim();

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Keeps what belongs together in one line: "1,250 TWD", "NT$ -1,250", "7% ~ 12%". */
export const unbroken = (text: string) =>
  text
    .replace(/(\d) (?=[A-Z]{3,}\b)|(\$) (?=-?\d)/g, '$1$2\u00a0')
    .replace(/% ~ (?=\d)/g, '%\u00a0~\u00a0');
