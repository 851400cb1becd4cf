import { useSyncExternalStore } from 'react';
import type { TermsSheet } from './TermsSheet';

type Prompt = { isOpen: boolean; Sheet?: typeof TermsSheet };

let prompt: Prompt = { isOpen: false };
const listeners = new Set<() => void>();

function show(next: Prompt) {
  prompt = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const close = () => show({ ...prompt, isOpen: false });

/** Asks the member to agree to the latest terms. Few ever see this, so its code loads when it is needed. */
export async function openTermsOfUse() {
  try {
    const { TermsSheet: Sheet } = await import('./TermsSheet');
    show({ isOpen: true, Sheet });
  } catch {
    // The next start asks again.
  }
}

export function TermsOfUse() {
  const { isOpen, Sheet } = useSyncExternalStore(subscribe, () => prompt);
  return Sheet && <Sheet isOpen={isOpen} onClose={close} onReopen={openTermsOfUse} />;
}
