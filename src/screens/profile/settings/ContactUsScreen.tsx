import {
  QoxList,
  QoxListItem,
  SvgIcon,
  Text,
  useResponsive,
  type IconName,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { translate, useTranslate, type Values } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { CUSTOMER_SERVICE, OFFICES } from '@/services/settings';
import { CHAT_PAGE } from '@/services/sitePages';
import type { TextKey } from '@/texts/texts';
import { callCustomerService, mailToCustomerService } from '@/widgets/links/customerService';
import { Screen } from '@/widgets/page/Screen';

type Way = {
  title: TextKey;
  values?: Values;
  icon: IconName;
  details?: TextKey[];
  open: () => unknown;
  /** A wide page has its own place for it. */
  isForPhones?: boolean;
};

const openPage = (url: string) => () =>
  NavigationService.navigateWebView(translate('profile:contact_us'), url);

const WAYS: Way[] = [
  {
    title: 'contactUs:online_chat.title',
    icon: 'pref-online-chat',
    details: ['contactUs:online_chat.detail.1', 'contactUs:online_chat.detail.2'],
    open: openPage(CHAT_PAGE),
    isForPhones: true,
  },
  {
    title: 'contactUs:call.title',
    values: { phone: CUSTOMER_SERVICE.phone },
    icon: 'pref-contact-phone',
    details: ['contactUs:call.detail.1', 'contactUs:call.detail.2'],
    open: callCustomerService,
  },
  {
    title: 'contactUs:mail_to',
    values: { mail: CUSTOMER_SERVICE.email },
    icon: 'pref-contact-mail',
    open: () => mailToCustomerService(),
  },
  {
    title: 'contactUs:hq',
    icon: 'pref-contact-location',
    details: ['contactUs:taipei_address', 'contactUs:taipei_open_time'],
    open: openPage(OFFICES.taipei.map),
  },
  {
    title: 'contactUs:taichung',
    icon: 'pref-contact-location',
    details: ['contactUs:taichung_address', 'contactUs:taichung_open_time'],
    open: openPage(OFFICES.taichung.map),
  },
];

/** The ways to customer service, and who runs the app. */
export function ContactUsScreen() {
  const { isMobile } = useResponsive();
  return (
    <Screen kind="list">
      <QoxList
        sectionType="grouped"
        sections={[{ data: WAYS.filter(({ isForPhones }) => isMobile || !isForPhones) }]}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => <WayRow {...item} />}
        ListFooterComponent={<Company />}
      />
    </Screen>
  );
}

function WayRow({ title, values, icon, details = [], open }: Way) {
  const t = useTranslate();
  return (
    <QoxListItem
      iconView={<SvgIcon name={icon} size={24} />}
      iconViewStyle={details.length > 0 && styles.icon}
      accessoryType="disclosureIndicator"
      onPress={() => void open()}
    >
      <View style={styles.row}>
        <Text tone="strong" bold>
          {t(title, values)}
        </Text>
        {details.map((detail) => (
          <View key={detail} style={styles.detail}>
            <Text size="small">•</Text>
            <Text size="small" style={styles.fill}>
              {t(detail)}
            </Text>
          </View>
        ))}
      </View>
    </QoxListItem>
  );
}

function Company() {
  const t = useTranslate();
  return (
    <View style={styles.company}>
      <Text tone="strong" bold>
        {t('contactUs:company_info')}
      </Text>
      <Text>{t('contactUs:company_name')}</Text>
      <Text>{t('contactUs:company_tax_id')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'flex-start', marginTop: 12 },
  row: { gap: 4, paddingVertical: 12 },
  detail: { flexDirection: 'row', gap: 8 },
  fill: { flex: 1 },
  company: { gap: 8, padding: 16, paddingVertical: 32 },
});
