export type Step = 'create' | 'confirm' | 'unlock' | 'remove';

export type PinState = {
  step: Step;
  /** The first entry of a new PIN. */
  first: string;
  wrongEntries: number;
};

export type Outcome = 'again' | 'differs' | 'created' | 'accepted' | 'wrong' | 'lockedOut';

const WRONG_ENTRIES = 5;

/** What a complete entry leads to. */
export function checkEntry(state: PinState, entry: string, saved?: string): [Outcome, PinState] {
  switch (state.step) {
    case 'create':
      return ['again', { ...state, step: 'confirm', first: entry }];
    case 'confirm':
      return entry === state.first
        ? ['created', state]
        : ['differs', { ...state, step: 'create', first: '' }];
    default:
      if (entry === saved) return ['accepted', state];
      return state.wrongEntries < WRONG_ENTRIES
        ? ['wrong', { ...state, wrongEntries: state.wrongEntries + 1 }]
        : ['lockedOut', state];
  }
}

/** The key of the line under the dots, and its number. */
export function instruction(
  { step, wrongEntries }: PinState,
  scanBiometrics?: boolean,
): [key: string, values?: { count: number }] {
  if (wrongEntries) return ['passcode:attempt', { count: WRONG_ENTRIES - wrongEntries }];
  return [step === 'unlock' && scanBiometrics ? 'passcode:touchid_unlock' : `passcode:${step}`];
}
