import { QoxListItem, Text } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/services/navigation';

type ChoiceRowProps = {
  picture: ReactNode;
  name: string;
  /** Runs when the picker is on its way out. */
  onChosen: () => void;
};

export const ChoiceRow = ({ picture, name, onChosen }: ChoiceRowProps) => (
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
    </View>
  </QoxListItem>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 16 },
  name: { flexShrink: 1, fontSize: 17 },
});
