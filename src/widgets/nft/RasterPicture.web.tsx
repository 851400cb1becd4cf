import type { PictureProps } from './RasterPicture';

/** The browser's own element: an address from anybody, in a style sheet, could end before its time. */
export const RasterPicture = ({ address, onError }: PictureProps) => (
  <img
    alt=""
    src={address}
    decoding="async"
    draggable={false}
    onError={onError}
    style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }}
  />
);
