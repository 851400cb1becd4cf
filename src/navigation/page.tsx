import { lazy, type ComponentType } from 'react';
import { NotLoadedPage } from './common/NotLoadedPage';

/**
 * A screen whose code loads when it opens: a chunk of the web build that its area's other screens share. After a new
 * release, or without a network, it may not be there; then the page offers to load anew.
 */
export const page = <Name extends string, Screen extends ComponentType<never>>(
  load: () => Promise<Record<Name, Screen>>,
  name: Name,
) =>
  lazy<ComponentType>(async () => {
    try {
      return { default: (await load())[name] as unknown as ComponentType };
    } catch {
      return { default: NotLoadedPage };
    }
  });
