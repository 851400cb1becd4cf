import { Text } from 'kestrova-native-ui';
import { View } from 'react-native';

/** Something that is known of the member, with its name above it. */
export const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View>
    <Text size="small">{label}</Text>
    <Text selectable tone="strong" style={{ fontSize: 17 }}>
      {value || '–'}
    </Text>
  </View>
);
