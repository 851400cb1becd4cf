import { QoxButton, useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';

type EmptyProps = { title: string; desc?: string; buttonText?: string; handlePress?: () => void };

/** Stands in place of a list that has nothing to show, with the way to its first entry. */
export function Empty({ title, desc, buttonText, handlePress }: EmptyProps) {
  const color = useTheme().palette.textColor;
  return (
    <View style={styles.block}>
      <Text style={[styles.title, { color }]}>{title}</Text>
      {!!desc && <Text style={[styles.description, { color }]}>{desc}</Text>}
      {!!buttonText && <QoxButton title={buttonText} onPress={handlePress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 468,
    paddingVertical: 100,
    paddingHorizontal: 40,
  },
  title: { marginBottom: 19, fontSize: 19, fontWeight: '500', textAlign: 'center' },
  description: { marginBottom: 24, fontSize: 17, lineHeight: 24, textAlign: 'center' },
});
