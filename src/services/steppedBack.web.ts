import type * as native from './steppedBack';

/** No step takes as long: where none comes, there was nothing to go back to. */
const LONGEST_STEP_MS = 1000;

/** Whatever a browser is loading when it steps back is called off, so who leaves the app has to wait for the step. */
export const steppedBack: typeof native.steppedBack = () =>
  new Promise((resolve) => {
    window.addEventListener('popstate', () => resolve(), { once: true });
    setTimeout(resolve, LONGEST_STEP_MS);
  });
