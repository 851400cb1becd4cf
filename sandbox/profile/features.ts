import type { Area } from '../brokerage.ts';

const FEATURES = ['line_bank_ui', 'line_bank_deposit_ui', 'ditto_ui'];

export const features: Area = {
  Query: {
    appVersion: () => ({ current: '5.0.0', minimum: '4.0.0' }),
    availableFeatures: () => ({
      available_features: FEATURES,
      status: FEATURES.map((feature) => ({ feature, value: true })),
    }),
  },
};
