import { NavigationService } from '@/services/navigation';
import type { RouteName } from '@/services/routes';

type State = { index?: number; routes: readonly Route[] };
type Route = { name: string; params?: object; state?: State };
type Target = { name: string; params?: object };

/** The open route and those inside of it, as something to navigate to. */
export function toTarget({ routes, index = routes.length - 1 }: State): Target | undefined {
  const route = routes[index];
  if (!route) return undefined;
  const { name, params, state } = route;
  const child = state && toTarget(state);
  return {
    name,
    params: child ? { ...params, screen: child.name, params: child.params ?? {} } : params,
  };
}

/**
 * Opens the sign-in screen, which afterwards runs `onSignedIn`. That is a function so that no address can set where a
 * fresh sign-in leads.
 */
export const openSignIn = (onSignedIn?: () => void) =>
  NavigationService.navigate('SignInModal', { screen: 'SignIn', params: { onSignedIn } });

/** Opens the sign-in screen in place of the open one, and that one again afterwards. */
export function signInAndReturn() {
  // The root's own state lacks those inner screens whose code is still on its way.
  const state = NavigationService.navigationRef.getState();
  const target = state && toTarget(state);
  // Whoever closes the sign-in gets to what lies beneath, which must not be a page for members.
  if (target?.name === 'BottomTab') NavigationService.reset();
  else NavigationService.dismissAll();
  openSignIn(
    target ? () => NavigationService.navigate(target.name as RouteName, target.params) : undefined,
  );
}
