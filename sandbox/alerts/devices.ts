import { kept, type Area, type Brokerage, type Language } from '../brokerage.ts';

interface Device {
  language: Language;
  targetPriceAlert: boolean;
}

/** The devices that get pushes, by their push tokens. */
export const devicesOf = kept<Brokerage, Map<string, Device>>(() => new Map());

export const forgetDevice = (brokerage: Brokerage, pushToken: string) =>
  devicesOf(brokerage).delete(pushToken);

export const devices: Area = {
  Query: {
    pushNotificationFlags: ({ pushToken }, { brokerage }) => ({
      targetPriceAlert: devicesOf(brokerage).get(pushToken)?.targetPriceAlert ?? false,
    }),
  },
  Mutation: {
    updatePushToken({ pushToken, oldPushToken = pushToken }, { brokerage, language }) {
      const known = devicesOf(brokerage);
      const { targetPriceAlert = false } = known.get(oldPushToken) ?? {};
      known.delete(oldPushToken);
      known.set(pushToken, { language, targetPriceAlert });
      return true;
    },
    /** Also takes in a device whose pushes have ended with a session: alerts need no sign-in. */
    updatePushNotificationFlags({ pushNotificationFlagsInput: input }, { brokerage, language }) {
      const { pushToken, targetPriceAlert } = input;
      devicesOf(brokerage).set(pushToken, { language, targetPriceAlert });
      return true;
    },
  },
};
