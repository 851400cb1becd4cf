import type {
  NavigationAction,
  ParamListBase,
  PartialState,
  Router,
  TabNavigationState,
} from '@react-navigation/native';

type State = TabNavigationState<ParamListBase>;

/**
 * Another tab counts as two steps. React Navigation has whatever is open take back a single one: the tab would close a
 * page of its own, and stay.
 */
const inTwoSteps = <Next extends State | PartialState<State> | null>(before: State, next: Next) =>
  next?.history && next.history.length > before.history.length
    ? { ...next, history: [...next.history.slice(0, -1), ...next.history.slice(-2)] }
    : next;

/** A browser leads back through all tabs as they were open. */
export const wayBack = {
  backBehavior: 'fullHistory',
  UNSTABLE_router: <Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<typeof router> => ({
    getStateForAction: (state, action, options) =>
      inTwoSteps(state, router.getStateForAction(state, action, options)),
    getStateForRouteFocus: (state, key) =>
      inTwoSteps(state, router.getStateForRouteFocus(state, key)),
  }),
} as const;
