import { kept, Refusal, type Area, type Brokerage, type Language } from '../brokerage.ts';

interface Device {
  language: Language;
  targetPriceAlert: boolean;
}

/** The devices that get pushes, by their push tokens. */
const devicesOf = kept<Brokerage, Map<string, Device>>(() => new Map());

export const forgetDevice = (brokerage: Brokerage, pushToken: string) =>
  devicesOf(brokerage).delete(pushToken);

const FEATURES = ['line_bank_ui', 'line_bank_deposit_ui', 'ditto_ui'];

interface FlagsInput {
  pushNotificationFlagsInput: { pushToken: string; targetPriceAlert: boolean };
}

export const notifications: Area = {
  Query: {
    appVersion: () => ({ current: '5.0.0', minimum: '4.0.0' }),
    availableFeatures: () => ({
      available_features: FEATURES,
      status: FEATURES.map((feature) => ({ feature, value: true })),
    }),
    pushNotificationFlags: ({ pushToken }: { pushToken: string }, { brokerage }) => ({
      targetPriceAlert: devicesOf(brokerage).get(pushToken)?.targetPriceAlert ?? false,
    }),
  },
  Mutation: {
    updatePushToken(
      { pushToken, oldPushToken = pushToken }: { pushToken: string; oldPushToken?: string },
      { brokerage, language },
    ) {
      const devices = devicesOf(brokerage);
      const { targetPriceAlert = false } = devices.get(oldPushToken) ?? {};
      devices.delete(oldPushToken);
      devices.set(pushToken, { language, targetPriceAlert });
      return true;
    },
    updatePushNotificationFlags({ pushNotificationFlagsInput: input }: FlagsInput, { brokerage }) {
      const device = devicesOf(brokerage).get(input.pushToken);
      if (!device) throw new Refusal(404, 'This device is not registered.', '此裝置尚未註冊。');
      device.targetPriceAlert = input.targetPriceAlert;
      return true;
    },
  },
};
