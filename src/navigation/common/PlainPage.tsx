import { useRoute } from '@react-navigation/native';
import { ResponsiveHeader, useTheme } from 'kestrova-native-ui';
import { Text, View } from 'react-native';

/** Stands for a screen whose area isn't built yet. */
export function PlainPage() {
  const { name } = useRoute();
  const { styles } = useTheme();
  return (
    <View style={styles.container}>
      <ResponsiveHeader title={name} />
      <Text style={[styles.content, { margin: 32 }]}>{name}</Text>
    </View>
  );
}
