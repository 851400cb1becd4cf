import { TabPills, UNKNOWN } from 'kestrova-native-ui';
import { useState } from 'react';
import { isFiat } from '@/api/currency';
import { exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import {
  useConfirmations,
  useTradingLimits,
  useWithdrawalFees,
  type Confirmation,
  type TradingLimit,
  type WithdrawalFee,
} from './operations';
import { LimitList } from './parts/LimitList';
import type { Column } from './parts/rows';

const TRADING: Column<TradingLimit>[] = [
  { title: 'fees:minimum_buy', side: 'buyColor', valuesOf: ({ buy }) => [exactText(buy?.min)] },
  { title: 'fees:maximum_buy', side: 'buyColor', valuesOf: ({ buy }) => [exactText(buy?.max)] },
  { title: 'fees:minimum_sell', side: 'sellColor', valuesOf: ({ sell }) => [exactText(sell?.min)] },
  { title: 'fees:maximum_sell', side: 'sellColor', valuesOf: ({ sell }) => [exactText(sell?.max)] },
];

type Networks = { networks: readonly { networkName: string | null }[] | null };

const network: Column<Networks> = {
  title: 'fees:network_name',
  valuesOf: ({ networks }) => (networks ?? []).map(({ networkName }) => networkName),
};

const WITHDRAWAL: Column<WithdrawalFee>[] = [
  { title: 'fees:minimum_send', valuesOf: ({ withdrawal }) => [exactText(withdrawal?.min)] },
  network,
  {
    title: 'fees:withdrawal_fee',
    valuesOf: ({ networks }) =>
      (networks ?? []).map(({ withdrawalFee }) => withdrawalFee ?? UNKNOWN),
  },
];

const DEPOSIT: Column<Confirmation>[] = [
  network,
  {
    title: 'fees:deposit_confirmations',
    valuesOf: ({ networks }) =>
      (networks ?? []).map(({ depositConfirmations }) => depositConfirmations),
  },
  {
    title: 'fees:explorer',
    isWide: true,
    valuesOf: ({ networks }) =>
      (networks ?? []).map(
        ({ explorerUrl }) =>
          explorerUrl && (
            <ExternalLink key={explorerUrl} href={explorerUrl} size="small">
              {explorerUrl}
            </ExternalLink>
          ),
      ),
  },
];

/** How much of each coin can be bought and sold at once. */
export const FeesTradesScreen = () => (
  <LimitList query={useTradingLimits()} title="fees:buy_sell_limits" columns={TRADING} />
);

const coinsAlone = <Limit extends { currency: string | null }>(limits?: readonly Limit[] | null) =>
  limits?.filter(({ currency }) => !isFiat(currency ?? ''));

function WithdrawalFees() {
  const { data, ...query } = useWithdrawalFees();
  return (
    <LimitList
      query={{ ...query, data: coinsAlone(data) }}
      title="fees:transaction_tabs.transfer"
      tip="fees:transfer_limits_desc"
      columns={WITHDRAWAL}
    />
  );
}

function Confirmations() {
  const { data, ...query } = useConfirmations();
  return (
    <LimitList
      query={{ ...query, data: coinsAlone(data) }}
      title="fees:transaction_tabs.confirmations"
      tip="fees:blockchain_confirmations_tip"
      columns={DEPOSIT}
    />
  );
}

const LISTS = { transfer: WithdrawalFees, confirmations: Confirmations };

type Kind = keyof typeof LISTS;

const KINDS = Object.keys(LISTS) as Kind[];

/** What it takes to send a coin, and how long a deposit takes to arrive. */
export function FeesTransferScreen() {
  const t = useTranslate();
  const [kind, setKind] = useState<Kind>('transfer');
  const List = LISTS[kind];
  return (
    <>
      <TabPills
        items={KINDS.map((value) => ({ value, label: t(`fees:transaction_tabs.${value}`) }))}
        value={kind}
        onSelect={setKind}
      />
      <List />
    </>
  );
}
