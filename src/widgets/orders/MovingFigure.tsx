import { AnimatedNumber, Text } from 'kestrova-native-ui';
import { FlashOnChangeText } from './FlashOnChangeText';

type MovingFigureProps = {
  value: string;
  /** The most decimals shown. */
  precision: number;
  /** What stands around the number, such as its unit. */
  before?: string;
  after?: string;
  size?: number;
};

const linear = (time: number) => time;

/** A number that follows a live price: it moves to each new value, and stands out meanwhile. */
export const MovingFigure = ({ value, precision, before, after, size = 15 }: MovingFigureProps) => (
  <Text style={{ textAlign: 'right', fontSize: size }}>
    <FlashOnChangeText value={value}>
      {before}
      <AnimatedNumber
        value={value}
        precision={precision}
        duration={0.4}
        easingFn={linear}
        style={{ fontSize: size, fontWeight: '500' }}
      />
      {after}
    </FlashOnChangeText>
  </Text>
);
