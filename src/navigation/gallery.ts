import { page } from './page';
import type { Row } from './stack';

/**
 * The page that shows the parts of the screens, for those who build them. The condition is `IS_LOCAL`, written out so
 * that the bundler sees it and leaves the page out of all other builds.
 */
export const gallery: Record<string, Row> =
  process.env.EXPO_PUBLIC_IS_LOCAL === 'true'
    ? {
        Gallery: {
          screen: page(() => import('@/screens/gallery'), 'GalleryScreen'),
          path: 'gallery',
        },
      }
    : {};
