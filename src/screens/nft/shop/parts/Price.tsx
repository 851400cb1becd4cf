import { readNumber, Text, type BigNumber } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { inTwd } from '../rules';

type PriceProps = Omit<ComponentProps<typeof Text>, 'children' | 'style'> & {
  value: BigNumber | string | null | undefined;
};

const FREE = { color: '#d23e41' };

/** An amount in TWD; one that is free stands out. */
export function Price({ value, ...text }: PriceProps) {
  const known = typeof value === 'string' ? readNumber(value) : value;
  if (!known) return null;
  return (
    <Text bold tone="strong" {...text} style={known.isZero() && FREE}>
      {inTwd(known)}
    </Text>
  );
}
