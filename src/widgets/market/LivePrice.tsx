import { AnimatedNumber } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';

type LivePriceProps = Omit<ComponentProps<typeof AnimatedNumber>, 'value'> & {
  value?: string | number;
};

/** A price that moves to each new value, once there is one. */
export const LivePrice = ({ value = LOADING_PLACEHOLDER, ...props }: LivePriceProps) => (
  <AnimatedNumber value={value} {...props} />
);
