import { isVector, readVector } from './vector';

const DRAWING = '<svg viewBox="0 0 2 1"><text>夜鷺</text></svg>';

const answer = (text: string) =>
  jest.spyOn(global, 'fetch').mockResolvedValue({ text: async () => text } as Response);

test.each([
  ['https://nft.example/1', 'image/svg+xml', true],
  ['https://nft.example/1.svg', 'image/png', false],
  ['https://nft.example/1.SVG', undefined, true],
  ['https://nft.example/1.svg?size=2', null, false],
  ['data:image/svg+xml;base64,PHN2Zz4=', '', true],
  ['data:image/png;base64,iVBO', '', false],
])('%s of the type %s is a drawing: %s', (address, type, expected) => {
  expect(isVector(address, type)).toBe(expected);
});

test('a drawing is read whole, in its own letters', async () => {
  answer(DRAWING);
  const picture = await readVector('https://nft.example/1');
  expect(decodeURIComponent(picture)).toBe(`data:image/svg+xml,${DRAWING}`);
});

test.each([
  ['data:image/svg;base64,PHN2', 'data:image/svg+xml;base64,PHN2'],
  [
    'data:image/svg+xml;utf8,<svg a="#1">\n&amp;</svg>',
    'data:image/svg+xml;utf8,<svg%20a=%22%231%22>%0A%26amp;</svg>',
  ],
])('%s is a drawing already', async (address, picture) => {
  await expect(readVector(address)).resolves.toBe(picture);
});

test('what is no drawing fails', async () => {
  answer('<html><svg>Not found</html>');
  await expect(readVector('https://nft.example/gone')).rejects.toThrow('Invalid SVG File!');
});
