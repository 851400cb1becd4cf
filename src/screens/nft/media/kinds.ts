import type { MaybeText } from 'kestrova-native-ui';

/** What an NFT is shown by: a still picture, and for some a file of another kind. */
export type Media = Record<'imgUrl' | 'imgMimeType' | 'fileUrl' | 'mimeType', MaybeText>;

/** The types of file that each viewer can show. */
const TYPES = {
  picture: 'image/png image/vnd.mozilla.apng image/jpeg image/gif image/webp image/svg+xml',
  video: 'video/mpeg video/quicktime video/mp4 video/webm video/x-m4v application/ogg video/ogg',
  sound: 'audio/mpeg audio/wav audio/mp4 audio/ogg',
  model: 'model/gltf-binary',
};

export type Kind = keyof typeof TYPES;

export const kindOf = (mimeType: MaybeText) =>
  (Object.keys(TYPES) as Kind[]).find((kind) => TYPES[kind].split(' ').includes(mimeType ?? ''));

/** What to show of an NFT: its file if there is a viewer for it, else its picture. */
export function chooseMedia({ imgUrl, imgMimeType, fileUrl, mimeType }: Media) {
  const kind = kindOf(mimeType);
  if (fileUrl && kind) return { kind, address: fileUrl, mimeType };
  if (!imgUrl || kindOf(imgMimeType) !== 'picture') return undefined;
  return { kind: 'picture' as const, address: imgUrl, mimeType: imgMimeType };
}

export type ViewerProps = {
  address: string;
  mimeType: MaybeText;
  /** A picture that stands for what isn't one. */
  cover: Pick<Media, 'imgUrl' | 'imgMimeType'>;
};
