import qrcode from 'qrcode-generator';

qrcode.stringToBytes = (text) => [...new TextEncoder().encode(text)];

/** The rows of the symbol, 1 for a dark module; none for a value that is empty or too long for any symbol. */
export function qrCode(value: string) {
  if (!value) return [];
  const symbol = qrcode(0, 'M');
  symbol.addData(value);
  try {
    symbol.make();
  } catch {
    return [];
  }
  const places = Array.from({ length: symbol.getModuleCount() }, (_, place) => place);
  return places.map((row) => places.map((column) => Number(symbol.isDark(row, column))).join(''));
}
