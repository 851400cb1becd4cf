import { AnimatedNumber } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';

type LivePriceProps = Omit<ComponentProps<typeof AnimatedNumber>, 'value'> & {
  value?: string | number;
};

/** A price that moves to each new value, once there is one. */
export const LivePrice = ({ value, ...props }: LivePriceProps) =>
  value === undefined ? (
    <Text style={props.style}>{LOADING_PLACEHOLDER}</Text>
  ) : (
    <AnimatedNumber value={value} {...props} />
  );
