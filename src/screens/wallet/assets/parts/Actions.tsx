import { IconButton, QoxButton, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { isFiat } from '@/api/currency';
import { useUserProfilesCache, type User } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { receive, send, trade, withdraw } from '../actions';
import { columns } from './columns';

type ActionsProps = {
  currency: string;
  /** Undefined while nothing is known of them. */
  member: User | undefined;
  /** Whether nothing of it can be received at the moment. */
  suspended: boolean;
  /** Whether they stand at the end of the currency's row, and not on its own page. */
  inRow?: boolean;
};

/** What a member does with one currency: large buttons on its own page, small ones at the end of its row. */
export function Actions({ currency, member, suspended, inRow }: ActionsProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  // In USD they lead elsewhere for who has no account bound.
  const { loading } = useUserProfilesCache(currency === 'USD' ? ['usdBankAccount'] : []);
  const disabled = suspended || !member || loading;
  const fiat = isFiat(currency) ? currency : undefined;
  const openTrade = () => trade(currency);

  const titles = fiat
    ? ([
        suspended ? 'error:fiat_deposit_suspended' : 'asset:fiat_deposit',
        'asset:withdraw',
      ] as const)
    : ([suspended ? 'error:deposit_suspended' : 'asset:receive', 'asset:send'] as const);
  const nameOf = (title: string) => (inRow ? { 'aria-label': `${title} ${currency}` } : {});
  const look = inRow
    ? {
        noUpperCase: true,
        buttonStyle: styles.small,
        textStyle: [styles.smallText, { color: palette.buttonBgColor }],
      }
    : { style: styles.fill, buttonStyle: styles.large, textStyle: styles.largeText };
  const buttons = [
    <QoxButton
      key="in"
      title={t(titles[0])}
      {...nameOf(t(titles[0]))}
      disabled={disabled}
      onPress={() => member && receive(currency, member)}
      {...look}
      // Its longer title takes two lines, and no room of the figures beside it.
      style={inRow ? styles.shrinking : styles.fill}
    />,
    <QoxButton
      key="out"
      title={t(titles[1])}
      {...nameOf(t(titles[1]))}
      disabled={disabled}
      onPress={() => member && (fiat ? withdraw(fiat, member) : send(currency, member))}
      {...look}
    />,
  ];

  if (inRow) {
    return (
      <View style={columns.actions}>
        {buttons}
        {fiat ? (
          <View style={styles.noIcon} />
        ) : (
          <IconButton
            name="icon-market-trend"
            aria-label={`${t('nav:trade')} ${currency}`}
            color={palette.textColor}
            onPress={openTrade}
          />
        )}
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {buttons}
      {!fiat && <QoxButton title={t('nav:trade')} onPress={openTrade} {...look} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // What finds no room on a small phone stands below.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  fill: { flexGrow: 1 },
  large: { paddingHorizontal: 8 },
  largeText: { fontSize: 14 },
  shrinking: { flexShrink: 1 },
  small: {
    minWidth: 64,
    minHeight: 32,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#ddd',
    backgroundColor: 'white',
    boxShadow: 'none',
  },
  smallText: { fontSize: 13 },
  noIcon: { width: 24 },
});
