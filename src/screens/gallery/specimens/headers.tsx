import { HeaderBackButton, HeaderButtons, HeaderCloseButton, HeaderIcon } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { OnBar } from '../parts/OnBar';
import { nothing, type Section } from '../parts/section';

const ICONS = [
  ['icon-search', 'icon-edit', 'icon-evil-question', 'icon-evil-refresh'],
  ['icon-evil-share-apple', 'icon-add-notification', 'pref-notification'],
];

const onBar = (buttons: ReactNode) => (
  <OnBar>
    <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center' }}>{buttons}</View>
  </OnBar>
);

/** The header of the gallery itself shows how they come together. */
export const headers: Section = {
  HeaderBackButton: () => onBar(<HeaderBackButton onPress={nothing} />),
  HeaderCloseButton: () => onBar(<HeaderCloseButton onPress={nothing} />),
  HeaderIcon: () =>
    ICONS.map((names) => (
      <View key={names[0]}>
        {onBar(
          <HeaderButtons>
            {names.map((name) => (
              <HeaderIcon key={name} name={name} aria-label={name} onPress={nothing} />
            ))}
          </HeaderButtons>,
        )}
      </View>
    )),
  'HeaderButtons.Item': (t) =>
    onBar(
      <HeaderButtons>
        <HeaderButtons.Item title={t('cancel')} onPress={nothing} />
        <HeaderButtons.Item title={t('save')} onPress={nothing} />
      </HeaderButtons>,
    ),
};
