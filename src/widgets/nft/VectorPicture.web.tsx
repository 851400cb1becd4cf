import { RasterPicture, type PictureProps } from './RasterPicture';
import { mendVectorData } from './vector';

/**
 * A browser draws both kinds as images. A stranger's drawing never becomes elements of the page, whose secrets its
 * scripts could read.
 */
export const VectorPicture = ({ address, onError }: PictureProps) => (
  <RasterPicture address={mendVectorData(address)} onError={onError} />
);
