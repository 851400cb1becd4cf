import { useQuery } from '@apollo/client/react';
import { CryptoIcon, QoxList, QoxListItem } from 'kestrova-native-ui';
import { isFiat } from '@/api/currency';
import type { ResultOf } from '@/api/graphql';
import { useLastAnswer } from '@/api/operations/useLastAnswer';
import { useNotification } from '@/device/push';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Empty } from '@/widgets/page/Empty';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { ALL_ALERTS } from './operations';
import { showPrice, type Side } from './rules';

type PriceAlert = NonNullable<ResultOf<typeof ALL_ALERTS>['allTargetPriceAlert']>[number];

const SECTIONS = [
  { type: 'BUY', title: 'price_alert:buy_alert' },
  { type: 'SELL', title: 'price_alert:sell_alert' },
] as const;

/** The alerts of this device, each of which can be changed. */
export function AllPriceAlertScreen() {
  const pushToken = useNotification();
  const query = useQuery(ALL_ALERTS, {
    variables: { pushToken },
    skip: !pushToken,
    fetchPolicy: 'cache-and-network',
  });
  const { data, error } = useLastAnswer(pushToken, query);
  useOnReturn(() => {
    if (pushToken) void query.refetch();
  });
  return (
    <Screen kind="list">
      {/* A device without pushes can't have any. */}
      <Loaded
        query={{ ...query, error, data: pushToken ? data && (data.allTargetPriceAlert ?? []) : [] }}
      >
        {(alerts) => <Alerts alerts={alerts} />}
      </Loaded>
    </Screen>
  );
}

function Alerts({ alerts }: { alerts: readonly PriceAlert[] }) {
  const t = useTranslate();
  const sections = SECTIONS.map(({ type, title }) => ({
    headerTitle: t(title),
    data: alerts.filter((alert) => alert.type === type),
    footerTitle: '',
  })).filter(({ data }) => data.length > 0);
  const last = sections.at(-1);
  if (!last) {
    return (
      <Empty
        title={t('price_alert:no_alert')}
        desc={t('price_alert:no_alert_desc')}
        buttonText={t('price_alert:create_btn')}
        handlePress={NavigationService.back}
      />
    );
  }
  last.footerTitle = t('price_alert:alert_limit_warning');
  return (
    <QoxList
      sectionType="grouped"
      sections={sections}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <AlertRow alert={item} />}
    />
  );
}

function AlertRow({ alert }: { alert: PriceAlert }) {
  const { id, baseCurrency, quoteCurrency, type, price } = alert;
  const currency = baseCurrency ?? '';
  const fiatCurrency = quoteCurrency && isFiat(quoteCurrency) ? quoteCurrency : 'TWD';
  return (
    <QoxListItem
      iconView={<CryptoIcon name={currency.toLowerCase()} size="XS" />}
      text={currency}
      value={showPrice(price, fiatCurrency)}
      accessoryType="disclosureIndicator"
      onPress={() =>
        NavigationService.navigate('PriceAlertModal', {
          screen: 'PriceAlert',
          params: { id, currency, price: price ?? undefined, type: type as Side, fiatCurrency },
        })
      }
    />
  );
}
