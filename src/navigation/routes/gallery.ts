import { text } from '../address';
import { page } from '../page';
import type { Rows } from '../stack';

declare module '@/services/routes' {
  interface Screens {
    Gallery: { section?: string } | undefined;
  }
}

/**
 * The page that shows the parts of the screens, for those who build them. The condition is `IS_LOCAL`, written out so
 * that the bundler sees it and leaves the page out of all other builds.
 */
export const gallery: object =
  process.env.EXPO_PUBLIC_IS_LOCAL === 'true'
    ? ({
        Gallery: {
          screen: page(() => import('@/screens/gallery'), 'GalleryScreen'),
          path: 'gallery',
          address: { section: text },
        },
      } satisfies Rows<'Gallery'>)
    : {};
