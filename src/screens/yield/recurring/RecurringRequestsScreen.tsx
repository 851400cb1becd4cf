import { HeaderButtons, HeaderIcon, IconCalendar, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { PinnedTabsList } from '@/widgets/page/PinnedTabsList';
import { Screen } from '@/widgets/page/Screen';
import { usePages } from '@/widgets/page/usePages';
import { planPages } from './operations';
import { Banner } from './parts/Banner';
import { PlanRow } from './parts/PlanRow';

const usePlans = (state: string) =>
  usePages({ pages: planPages('RecurringRequestsScreen', { state }) });

/** The member's plans: those that still buy, and those that have ended. */
export function RecurringRequestsScreen() {
  const t = useTranslate();
  const [tab, setTab] = useState<'active' | 'closed'>('active');
  const plans = { active: usePlans('active'), closed: usePlans('closed') };
  const empty = { active: 'empty', closed: 'empty_closed' } as const;
  const start = () => {
    // Where the new plan will be seen.
    setTab('active');
    NavigationService.navigate('CreateRecurringOrder');
  };
  const openHelp = () =>
    NavigationService.navigateWebView(
      t('recurring_requests:title'),
      t('recurring_requests:faq_url'),
    );
  return (
    <Screen
      kind="list"
      header={{
        headerRight: () => (
          <HeaderButtons>
            <HeaderIcon
              name="icon-evil-question"
              aria-label={t('recurring_requests:title')}
              onPress={openHelp}
            />
          </HeaderButtons>
        ),
      }}
    >
      <PinnedTabsList
        header={<Banner onStart={start} onHelp={openHelp} />}
        tabs={{
          items: [
            { label: t('recurring_requests:ongoing_requests'), value: 'active' },
            { label: t('recurring_requests:terminated_requests'), value: 'closed' },
          ],
          value: tab,
          onSelect: setTab,
        }}
        list={plans[tab]}
        renderEntry={(plan) => <PlanRow plan={plan} />}
        empty={
          <View style={styles.empty}>
            <IconCalendar size={72} />
            <Text centred>{t(`recurring_requests:${empty[tab]}`)}</Text>
          </View>
        }
        isHeaderDark
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ empty: { alignItems: 'center', gap: 16, padding: 32 } });
