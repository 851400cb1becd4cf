import { showSnackBar } from 'kestrova-native-ui';
import { outcomeOf, type Outcome } from '@/api/operations/mutation';
import { getUser } from '@/api/profile';
import { hasSecondFactor } from '@/api/profile/userProfile';
import { getIsAuth, watchSession } from '@/api/records/session';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { steppedBack } from '@/services/steppedBack';
import { askForSecondFactor } from '../guards/secondFactor';
import { resetCountdown } from './twoFactor';
import { blocking } from './useSubmit';

export type OtpInput = { otpId: string; otp: string };

type CodeScreen = 'TwoFactorModal' | 'TwoFactorForPartnerContact' | 'TwoFactorForPartnerWithdrawal';

type Confirmation<Data> = {
  /** Whose code it takes, or how to find that out; the member's profile tells it otherwise. */
  factor?: 'SMS' | 'APP' | (() => Promise<Outcome<string>>);
  /** Of the code screen, in place of its own. */
  title?: string;
  /** The code screen of the flow, where that has one of its own. */
  codeScreen?: CodeScreen;
  /**
   * Looks for what came of an earlier attempt, where `sendOnce` sends; null if the request can be sent. It comes before
   * the code, which the server may refuse for what is done already.
   */
  reconcile?: () => Promise<Outcome<Data | null>>;
  /**
   * Asks the server for a code: when the code screen opens, and for every SMS that the member asks for again. An
   * authenticator that is only about to be bound shows codes without being asked.
   */
  send?: () => Promise<Outcome<object>>;
  /** A last question before that, for what can't be taken back. Whoever says no keeps the code. */
  ask?: () => Promise<boolean>;
  /** Goes on once it is done; the code screen has gone by then. */
  onDone?: (data: Data) => void;
} & (
  | {
      goesWithout?: false;
      /** Does what the code confirms. */
      act: (otpInput: OtpInput) => Promise<Outcome<Data>>;
    }
  | {
      /** The server takes it without a code from a member who has no second factor. */
      goesWithout: true;
      act: (otpInput?: OtpInput) => Promise<Outcome<Data>>;
    }
);

/** A profile that hasn't come yet shows no second factor either, so the answer is waited for. */
const readFactor = () => outcomeOf(getUser().then(({ twoFactorType }) => twoFactorType));

/**
 * Has the member confirm an action by a one-time code. The code screen stays until the action has ended: a wrong code
 * leaves it open for another one.
 */
export async function confirmByCode<Data>({
  factor = readFactor,
  title,
  codeScreen = 'TwoFactorModal',
  reconcile,
  send,
  ask = async () => true,
  onDone,
  ...action
}: Confirmation<Data>) {
  const hasLeft = watchSession();

  let screenKey: string | undefined;
  /** The code screen that is there by now may be that of another try, or of another member. */
  const isOpen = () =>
    screenKey !== undefined && NavigationService.getActivePageKey() === screenKey;
  async function close() {
    if (!isOpen()) return;
    NavigationService.back();
    await steppedBack();
  }

  async function run(acting: Promise<Outcome<Data>>) {
    const outcome = await acting;
    // An outcome with neither is unknown, and the member has been told.
    if (outcome.data || !outcome.error) await close();
    if (outcome.data) resetCountdown();
    return outcome;
  }

  const earlier = reconcile ? await blocking(reconcile()) : null;
  if (earlier) return onDone?.(earlier);
  // The outcome is unknown, and the member has been told.
  if (earlier === undefined) return;

  const type = typeof factor === 'string' ? factor : await blocking(factor());
  // Another tab may have signed somebody else in, whose code it would take.
  if (type === undefined || hasLeft()) return;
  if (!hasSecondFactor(type)) {
    if (!action.goesWithout) return askForSecondFactor();
    const data = await blocking(run(action.act()));
    if (data) onDone?.(data);
    return;
  }

  NavigationService.navigate(codeScreen, {
    type,
    navTitle: title,
    onOpen(key) {
      const wasOpen = screenKey !== undefined;
      screenKey = key;
      // A browser's way forward leads here again, past whatever the page below has to be agreed to by now.
      if (wasOpen) void close();
    },
    onSend:
      send &&
      (async () => {
        const outcome = await send();
        // Nobody waits for this code any more. But a member who was signed out by it reads why.
        if (outcome.error && !isOpen()) return hasLeft() && !getIsAuth() ? outcome : {};
        // No code will do without its id. The screen below can ask for another one at once.
        if (outcome.error) await close();
        else if (type === 'SMS' && !hasLeft()) {
          showSnackBar(translate('common:sms_sent'), { status: 'success' });
        }
        return outcome;
      }),
    onSubmit: async (otp, otpId) => {
      if (!(await ask())) return;
      const data = await blocking(run(action.act({ otpId, otp })));
      if (data) onDone?.(data);
    },
  });
}
