/** Groups of `count` characters, as account numbers are printed. */
export const addSpaceEveryCount = (text: string | null | undefined, count: number) =>
  (text ?? '').replace(new RegExp(`.{${count}}(?=.)`, 'g'), '$& ').trim();

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
