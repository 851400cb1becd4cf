import { fitWidth } from '@/widgets/form/readDocument';

test.each([
  [
    { width: 4096, height: 3001 },
    { width: 2048, height: 1500 },
  ],
  [
    { width: 2048, height: 9000 },
    { width: 2048, height: 9000 },
  ],
])('a picture of %j is sent as %j', (size, sent) => {
  expect(fitWidth(size)).toEqual(sent);
});
