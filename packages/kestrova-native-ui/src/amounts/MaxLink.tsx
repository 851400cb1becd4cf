import { Text } from '../controls/Text';

/** Stands in a line of text and types the largest amount. */
export const MaxLink = ({ onPress }: { onPress: () => void }) => (
  <>
    {'  '}
    <Text role="button" tone="link" onPress={onPress}>
      Max
    </Text>
  </>
);
