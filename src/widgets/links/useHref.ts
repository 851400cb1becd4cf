import type { Target } from '@/services/routes';

type Press = { preventDefault: () => void };

/** Only web pages have addresses to link to. */
export const useHref = (_target: Target): string | undefined => undefined;

/** Whether a press is to be followed in this page. */
export const followsHere = (_press: Press) => true;
