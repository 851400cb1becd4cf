import { Platform } from 'react-native';
import { Text } from '../controls/Text';

/** Of what stands within a text, Android's screen reader reaches links alone. */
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
