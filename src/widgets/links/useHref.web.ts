import { LinkingContext } from '@react-navigation/native';
import { use } from 'react';
import type * as native from './useHref';

/** The address that a link shows, opens in a new tab and can be copied by. */
export const useHref: typeof native.useHref = ({ route, params }) => {
  const { options } = use(LinkingContext);
  return options?.getPathFromState?.({ routes: [{ name: route, params }] }, options.config);
};

/** With a key held down the browser opens the address elsewhere. */
export const followsHere: typeof native.followsHere = (press) => {
  const { metaKey, ctrlKey, shiftKey } = press as MouseEvent;
  if (metaKey || ctrlKey || shiftKey) return false;
  press.preventDefault();
  return true;
};
