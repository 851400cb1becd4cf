import { Platform } from 'react-native';
import { Text } from '../controls/Text';

/** Within a text, Android's screen reader only reaches links. */
const ROLE = Platform.OS === 'android' ? 'link' : 'button';

/** Stands in a line of text and types the largest amount. */
export const MaxLink = ({ onPress }: { onPress: () => void }) => (
  <>
    {'  '}
    <Text role={ROLE} tone="link" onPress={onPress}>
      Max
    </Text>
  </>
);
