import { kept, Refusal, type Area, type Brokerage, type Language } from '../brokerage.ts';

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
    updatePushNotificationFlags({ pushNotificationFlagsInput: input }, { brokerage }) {
      const device = devicesOf(brokerage).get(input.pushToken);
      if (!device) throw new Refusal(404, 'This device is not registered.', '此裝置尚未註冊。');
      device.targetPriceAlert = input.targetPriceAlert;
      return true;
    },
  },
};
