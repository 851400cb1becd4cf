import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { APP_SCHEME, WEB_ORIGINS } from '@/services/settings';
import { readState, screens, showState, type State } from './addressState';

/**
 * Paths that are folded before they are matched: old ones onto those of today, and screens that make sense only in
 * the middle of a flow onto the flow's first. The first row whose start fits counts; `$1` stands for the rest.
 */
const PATH_REWRITES: [start: string | RegExp, replacement: string][] = [
  ['/market/edit', '/market'],
  ['/app/yield', '/yield'],
  ['/app/user', '/user$1'],
  ['/app/payment', '/payment$1'],
  ['/app/profile', '/profile$1'],
  ['/app/trade', '/trade$1'],
  ['/app/asset/deposit/twd/account_binding', '/asset/deposit/twd/account_binding'],
  ['/profile/payment_methods/account_binding', '/profile/payment_methods/account_binding'],
  ['/yield/filter', '/yield'],
  // The wallet's other tabs; whatever else lies below it makes sense only from there.
  [/^\/asset\/lending(?=[?]|$)/, '/asset/lending'],
  [/^\/asset\/nft(?=[?]|$)/, '/asset/nft'],
  ['/asset', '/asset'],
  ['/receive', '/asset'],
  ['/stake', '/asset'],
  ['/unstake', '/asset'],
  ['/recurring_requests', '/recurring_requests'],
  ['/history', '/history'],
  ['/app/sign_up', '/sign_up'],
  ['/app/sign_in', '/sign_in'],
  ['/bank/select', '/member/type'],
  ['/country/select', '/member/type'],
  // A device link's token stands in the same place and may begin with the same letters.
  [/^\/user\/2fa(?=[/?]|$)/, '/market'],
  [/^\/user\/avatar(?=[/?]|$)/, '/market'],
  ['/mfa', '/mfa'],
  ['/pending_order', '/market'],
  ['/usd_bank', '/usd_bank/bind'],
  ['/qrcode_scanner', '/market'],
];

/** An encoded letter must not lead around the table. */
function inOneSpelling(path: string) {
  const segments = path.split('/').map((segment) => {
    try {
      return encodeURIComponent(decodeURIComponent(segment));
    } catch {
      return segment;
    }
  });
  return segments.join('/');
}

/** A link by the app's own scheme arrives without its first "/". */
export function rewritePath(path: string) {
  const rooted = path.replace(/^\/*/, '/').replace(/^[^?]*/, inOneSpelling);
  for (const [start, replacement] of PATH_REWRITES) {
    const found =
      typeof start === 'string' ? rooted.startsWith(start) && start : start.exec(rooted)?.[0];
    if (found) return replacement.replace('$1', () => rooted.slice(found.length));
  }
  return rooted;
}

export const LINKING_CONFIG: LinkingOptions<ParamListBase> = {
  prefixes: [`${APP_SCHEME}://`, WEB_ORIGINS.staging, WEB_ORIGINS.production],
  config: { initialRouteName: 'BottomTab', screens },
  getStateFromPath: (path, options) => {
    const state = getStateFromPath(rewritePath(path), options);
    return state && readState(state as State);
  },
  getPathFromState: (state, options) =>
    getPathFromState(showState(state as State) as typeof state, options),
};
