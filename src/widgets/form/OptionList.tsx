import { QoxList, QoxListItem, useTheme } from 'kestrova-native-ui';
import type { ReactElement } from 'react';

type OptionListProps<Value> = {
  options: readonly { value: Value; label: string }[];
  chosen?: Value;
  onChoose: (value: Value) => void;
  title?: string;
  /** Stands above the options in place of a title. */
  header?: ReactElement;
  footer?: ReactElement;
};

/** A choice of one among a few, which a tick marks. */
export function OptionList<Value extends string>({
  options,
  chosen,
  onChoose,
  title,
  header,
  footer,
}: OptionListProps<Value>) {
  const { palette } = useTheme();
  return (
    <QoxList
      sectionType="grouped"
      sections={[{ data: options, headerTitle: title, headerView: header }]}
      keyExtractor={({ value }) => value}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item: { value, label } }) => (
        <QoxListItem
          text={label}
          accessoryType={value === chosen ? 'checkmark' : 'none'}
          accessoryColor={palette.primaryColor}
          onPress={() => onChoose(value)}
        />
      )}
      ListFooterComponent={footer}
    />
  );
}
