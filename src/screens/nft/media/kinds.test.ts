import { chooseMedia } from './kinds';

const file = (mimeType: string | null, imgMimeType: string | null = 'image/png') =>
  chooseMedia({ imgUrl: 'picture', imgMimeType, fileUrl: 'file', mimeType });

const picture = (imgMimeType: string | null) =>
  chooseMedia({ imgUrl: 'picture', imgMimeType, fileUrl: null, mimeType: null });

test.each([
  ['video/mp4', 'video', 'file'],
  ['application/ogg', 'video', 'file'],
  ['audio/mp4', 'sound', 'file'],
  ['model/gltf-binary', 'model', 'file'],
  ['image/svg+xml', 'picture', 'file'],
  ['application/pdf', 'picture', 'picture'],
  ['VIDEO/MP4', 'picture', 'picture'],
  ['', 'picture', 'picture'],
  [null, 'picture', 'picture'],
])('a file of the type %s is shown by the %s viewer out of its %s', (type, kind, address) => {
  expect(file(type)).toMatchObject({ kind, address });
});

test.each([['video/mp4'], ['IMAGE/PNG'], [null]])('a picture of the type %s is none', (type) => {
  expect(picture(type)).toBeUndefined();
  expect(file('application/pdf', type)).toBeUndefined();
});
