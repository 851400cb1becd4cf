import { declineDialogs } from './Dialog';

/** What declines each question that a platform's own box asks. */
const open = new Set<() => void>();

/** Has a question declined with all others. What it gives back ends it, and tells whether it was still open. */
export function openQuestion(decline: () => void) {
  const declineOnce = () => {
    if (open.delete(declineOnce)) decline();
  };
  open.add(declineOnce);
  return () => open.delete(declineOnce);
}

/**
 * Answers every open question with no: whoever asked is no longer in front, or the app is locked. Messages, which have
 * one button, stay.
 */
export function declineQuestions() {
  declineDialogs();
  Array.from(open).forEach((decline) => decline());
}
