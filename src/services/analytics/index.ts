import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { collect } from './collector';
import type { EventName } from './events';

export { GA4_EVENTS } from './events';

type Params = Record<string, string | number | undefined>;

/** The one way to the analytics service. */
export const Analytics = {
  trackFirebaseEvent: (name: EventName, params: Params = {}) => collect.event(name, { ...params }),

  hitPage: ({ pageName }: { pageName?: string }) => {
    if (pageName) collect.event('screen_view', { screen_name: pageName });
    else console.warn('hitPage: pageName is missing');
  },

  hitSubPage: ({ pageName, parentPageName }: { pageName?: string; parentPageName?: string }) => {
    if (pageName && parentPageName) {
      collect.event('screen_view', { screen_name: parentPageName, sub_screen_name: pageName });
    } else console.warn('hitSubPage: name or parentName is missing');
  },

  /** The service learns a digest of the account, never the account. */
  identify: (id: string) => {
    if (id) collect.setUser(bytesToHex(sha256(utf8ToBytes(id))));
  },

  setFirebaseUserProperty: (name: string, value: string) => collect.setProperty(name, value),
};
