import { QoxButton, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';

type EmptyProps = { title: string; desc?: string; buttonText?: string; handlePress?: () => void };

/** Stands in place of a list that has nothing to show, with the way to its first entry. */
export const Empty = ({ title, desc, buttonText, handlePress }: EmptyProps) => (
  <View style={styles.block}>
    <Text size="heading" tone="plain" centred style={styles.title}>
      {title}
    </Text>
    {!!desc && (
      <Text centred style={styles.description}>
        {desc}
      </Text>
    )}
    {!!buttonText && <QoxButton title={buttonText} onPress={handlePress} />}
  </View>
);

const styles = StyleSheet.create({
  block: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 468,
    paddingVertical: 100,
    paddingHorizontal: 40,
  },
  title: { marginBottom: 19 },
  description: { marginBottom: 24, fontSize: 17 },
});
