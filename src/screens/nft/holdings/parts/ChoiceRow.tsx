import { QoxListItem, Text } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/services/navigation';

type ChoiceRowProps = {
  picture: ReactNode;
  name: string;
  /** How many there are of it. */
  count?: number | null;
  /** Runs when the picker is on its way out. */
  onChosen: () => void;
};

export const ChoiceRow = ({ picture, name, count, onChosen }: ChoiceRowProps) => (
  <QoxListItem
    onPress={() => {
      NavigationService.back();
      onChosen();
    }}
  >
    <View style={styles.row}>
      {picture}
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {!!count && <Text style={styles.count}>{`(${count})`}</Text>}
    </View>
  </QoxListItem>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 16 },
  name: { flexShrink: 1, fontSize: 17 },
  count: { fontSize: 17 },
});
