import { ReadableStream } from 'node:stream/web';
import { isVector, readVector } from './vector';

const DRAWING = '<svg viewBox="0 0 2 1"><text>夜鷺</text></svg>';

const fetch = jest.spyOn(global, 'fetch');

const answer = (pieces: Iterable<Uint8Array>) =>
  fetch.mockResolvedValue({ body: ReadableStream.from(pieces) } as unknown as Response);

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
  answer(Array.from(Buffer.from(DRAWING), (byte) => Uint8Array.of(byte)));
  const picture = await readVector('https://nft.example/1');
  expect(decodeURIComponent(picture)).toBe(`data:image/svg+xml,${DRAWING}`);
});

test.each([
  ['data:image/svg;base64,PHN2', 'data:image/svg+xml;base64,PHN2'],
  [
    'data:image/svg+xml;utf8,<svg a="#1">\n&amp;</svg>',
    'data:image/svg+xml;utf8,<svg%20a="%231">%0A&amp;</svg>',
  ],
])('%s is a drawing already', async (address, picture) => {
  await expect(readVector(address)).resolves.toBe(picture);
});

test('what is no drawing fails', async () => {
  answer([Buffer.from('<html><svg>Not found</html>')]);
  await expect(readVector('https://nft.example/gone')).rejects.toThrow('Invalid SVG File!');
});

test('a drawing that never ends is given up', async () => {
  function* endless() {
    while (true) yield Buffer.from(DRAWING.repeat(10_000));
  }
  answer(endless());
  await expect(readVector('https://nft.example/endless')).rejects.toThrow('Too large');
  expect(fetch.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});

test('a drawing that never comes is given up', async () => {
  jest.useFakeTimers();
  fetch.mockImplementation(
    (_address, init) =>
      new Promise((_, fail) =>
        init!.signal!.addEventListener('abort', () => fail(new Error('Late'))),
      ),
  );
  const read = expect(readVector('https://nft.example/silent')).rejects.toThrow('Late');
  jest.runAllTimers();
  await read;
});
