import { closestRatio } from './cameraRatio';

test.each([
  [1080, 2340, '16:9'],
  [2000, 1500, '4:3'],
  [800, 800, '1:1'],
])('a screen of %i by %i takes %s', (width, height, ratio) => {
  expect(closestRatio({ width, height })).toBe(ratio);
});
