import type { PictureProps } from './RasterPicture';
import { mendVectorData, picturePage } from './vector';

/**
 * A drawing from anybody, in a frame without any rights. It never becomes elements of the page, whose secrets its
 * scripts could read, and browsers run such a frame apart: a drawing that takes forever would stop the page for good.
 */
export const VectorPicture = ({ address }: PictureProps) => (
  <iframe
    // Another drawing in the same frame would be a step in the browser's history.
    key={address}
    aria-hidden
    tabIndex={-1}
    sandbox=""
    srcDoc={picturePage(mendVectorData(address))}
    style={{
      position: 'absolute',
      width: '100%',
      height: '100%',
      border: 0,
      pointerEvents: 'none',
    }}
  />
);
