import {
  LoadingBarcode,
  LoadingCard,
  LoadingDesktopListItem,
  LoadingLine,
  LoadingList,
  LoadingListItem,
  LoadingListWithCountdown,
  MComboRow,
  MFooterAnimation,
  QoxList,
  QoxListItem,
  SvgIcon,
} from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { Translate } from '@/services/i18n';
import { Held } from '../parts/Held';
import { nothing, type Section } from '../parts/section';

type Item = ComponentProps<typeof QoxListItem>;

const bell = <SvgIcon name="pref-notification" />;

const items = (t: Translate): Item[] => [
  { text: t('nav:user.settings'), accessoryType: 'disclosureIndicator' },
  { text: t('nav:user.settings'), iconView: bell, value: t('on') },
  { text: t('footer:status'), detailText: t('footer:announcement'), value: t('verified') },
  { text: t('footer:faq'), accessoryType: 'checkmark' },
  { text: t('footer:faq'), iconView: bell, value: t('off'), disabled: true },
  { text: t('signOut'), itemType: 'button' },
];

const COMBO_ROWS: ((t: Translate) => ComponentProps<typeof MComboRow>)[] = [
  (t) => ({ label: t('price'), value: 'NT$ 3,123,456' }),
  (t) => ({ label: t('price'), value: 'NT$ 3,123,456', onLabelPress: nothing, tip: t('time') }),
  (t) => ({ label: t('price'), value: '0.00320 BTC', tag: t('recommended') }),
  (t) => ({ label: t('form:account_number'), value: '9506 1234', accessoryType: 'copy' }),
  (t) => ({ label: t('footer:otc.title'), accessoryType: 'disclosureIndicator' }),
  (t) => ({ label: t('phone'), icon: 'pref-cs-phone', accessoryType: 'checkmark', checked: true }),
  (t) => ({ label: t('email'), icon: 'pref-cs-mail', accessoryType: 'checkmark' }),
];

const SECTION_TYPES = ['plain', 'grouped'] as const;

export const lists: Section = {
  QoxListItem: (t) => (
    <View>
      {items(t).map((item, index) => (
        <QoxListItem key={index} {...item} onPress={nothing} />
      ))}
      <Held<boolean> start>
        {(value, setValue) => (
          <QoxListItem text={t('footer:status')} value={value} onValueChange={setValue} />
        )}
      </Held>
    </View>
  ),
  MComboRow: (t) => (
    <View>
      {COMBO_ROWS.map((row, index) => (
        <MComboRow key={index} {...row(t)} onPress={index > 2 ? nothing : undefined} />
      ))}
    </View>
  ),
  ...Object.fromEntries(
    SECTION_TYPES.map((sectionType): [string, Section[string]] => [
      `QoxList, ${sectionType}`,
      (t) => (
        <View style={{ overflow: 'hidden' }}>
          <QoxList
            sectionType={sectionType}
            sections={[
              { headerTitle: t('footer:services'), data: items(t).slice(0, 2) },
              {
                headerTitle: t('footer:information'),
                data: items(t).slice(2, 4),
                footerTitle: t('trade:market_price_footnote'),
              },
            ]}
            renderItem={({ item }) => <QoxListItem {...item} onPress={nothing} />}
            contentContainerStyle={{ width: '100%' }}
          />
        </View>
      ),
    ]),
  ),
  MFooterAnimation: () => <MFooterAnimation />,
  LoadingCard: () => <LoadingCard />,
  LoadingListItem: () => <LoadingListItem />,
  LoadingDesktopListItem: () => <LoadingDesktopListItem />,
  LoadingBarcode: () => <LoadingBarcode />,
  LoadingLine: () => <LoadingLine width={120} />,
  LoadingList: () => <LoadingList />,
  LoadingListWithCountdown: () => <LoadingListWithCountdown />,
};
