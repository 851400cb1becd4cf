import { QoxListItem, Text, useTheme } from 'kestrova-native-ui';
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { Separator } from '@/widgets/page/Separator';

type DocumentRow<Type extends string> = {
  type: Type;
  icon: ComponentType;
  title: string;
  note?: string;
};

type DocumentListProps<Type extends string> = {
  rows: readonly DocumentRow<Type>[];
  accessoryOf: (type: Type) => ComponentProps<typeof QoxListItem>['accessoryType'];
  onChoose: (type: Type) => void;
};

/** Kinds of documents to choose from. */
export function DocumentList<Type extends string>({
  rows,
  accessoryOf,
  onChoose,
}: DocumentListProps<Type>) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <>
      <Text>{t('id_verification:secondary_id_tw_desc')}</Text>
      <View>
        {rows.map(({ type, icon: Icon, title, note }) => (
          <View key={type}>
            <QoxListItem
              iconView={
                <View style={styles.icon}>
                  <Icon />
                </View>
              }
              text={title}
              textStyle={[styles.title, { color: palette.highlightedTextColor }]}
              detailText={note}
              detailTextStyle={{ color: palette.primaryColor }}
              accessoryType={accessoryOf(type)}
              onPress={() => onChoose(type)}
              style={styles.row}
            />
            <Separator />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 40, alignItems: 'center' },
  title: { fontSize: 18, fontWeight: '500' },
  row: { paddingVertical: 4, paddingHorizontal: 0 },
});
