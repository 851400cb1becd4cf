import { Text, useResponsive, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { Target } from '@/services/routes';
import { STATUS_PAGE } from '@/services/settings';
import type { TextKey } from '@/texts/texts';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { LinkTo } from '@/widgets/links/LinkTo';

/** Leads to a screen of the app, or to a web page: by its address or by the text that holds it. */
type Entry = { label: TextKey } & (Target | { page: TextKey } | { address: string });

const COLUMNS: { title: TextKey; entries: Entry[] }[] = [
  {
    title: 'footer:kestrova_group',
    entries: [
      { label: 'footer:about_kestrova_group', page: 'footer:about_kestrova_group_link' },
      { label: 'footer:media', page: 'footer:media_link' },
      { label: 'footer:careers', page: 'footer:careers_link' },
      { label: 'footer:bug_bounty', page: 'footer:bug_bounty_link' },
    ],
  },
  {
    title: 'footer:services',
    entries: [
      {
        label: 'footer:recurring_orders',
        route: 'RecurringRequestModal',
        params: { screen: 'RecurringRequests' },
      },
      { label: 'footer:yield', route: 'YieldTab' },
      { label: 'footer:otc.title', page: 'footer:otc.link' },
      { label: 'footer:zuvio.title', page: 'footer:zuvio.link' },
    ],
  },
  {
    title: 'footer:information',
    entries: [
      { label: 'footer:announcement', page: 'footer:announcement_link' },
      { label: 'footer:faq', page: 'footer:faq_link' },
      {
        label: 'footer:fees_limits',
        route: 'ProfileTab',
        params: { screen: 'FeesAndLimits' },
      },
      { label: 'footer:status', address: STATUS_PAGE },
      { label: 'footer:tos', page: 'footer:tos_link' },
      { label: 'footer:privacy_policy', page: 'footer:privacy_policy_link' },
    ],
  },
];

const CONTACTS: TextKey[] = [
  'footer:online_chat',
  'footer:phone_support',
  'footer:email',
  'footer:taipei_address',
  'footer:taichung_address',
];

/** The end of a page of the web site. */
export function DesktopPageFooter() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isMobile } = useResponsive();
  return (
    <View role="contentinfo" style={{ backgroundColor: palette.primaryBgColor }}>
      <View style={[styles.columns, isMobile && styles.stacked]}>
        {COLUMNS.map(({ title, entries }) => (
          <Column key={title} title={t(title)}>
            {entries.map((entry) => (
              <FooterLink key={entry.label} {...entry} />
            ))}
          </Column>
        ))}
        <Column title={t('footer:contact')} isWide>
          {CONTACTS.map((key) => (
            <Text key={key} size="small" selectable>
              {t(key)}
            </Text>
          ))}
        </Column>
      </View>
    </View>
  );
}

type ColumnProps = { title: string; isWide?: boolean; children: ReactNode };

const Column = ({ title, isWide, children }: ColumnProps) => (
  <View style={[styles.column, isWide && styles.wide]}>
    <Text role="heading" aria-level={2} tone="strong" bold style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

function FooterLink({ label, ...target }: Entry) {
  const t = useTranslate();
  if ('route' in target) {
    return (
      <LinkTo routeName={target.route} params={target.params} style={styles.link}>
        <Text size="small">{t(label)}</Text>
      </LinkTo>
    );
  }
  return (
    <ExternalLink
      href={'page' in target ? t(target.page) : target.address}
      size="small"
      tone="plain"
      style={styles.link}
    >
      {t(label)}
    </ExternalLink>
  );
}

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    gap: 48,
    width: '100%',
    maxWidth: 1248,
    marginHorizontal: 'auto',
    paddingHorizontal: 24,
    paddingVertical: 48,
  },
  stacked: { flexDirection: 'column', gap: 32 },
  column: { flexShrink: 0, gap: 12 },
  wide: { flex: 1, minWidth: 0 },
  title: { marginBottom: 4 },
  link: { alignSelf: 'flex-start' },
});
