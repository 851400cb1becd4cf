import { IconButton, QoxButton, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { isFiat } from '@/api/currency';
import { outcomeOf } from '@/api/operations/mutation';
import { getUser, type Profile, type User } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { blocking } from '@/widgets/form/useSubmit';
import { receive, send, trade, withdraw } from '../actions';
import { columns } from './columns';

type ActionsProps = {
  currency: string;
  profile: Profile;
  /** Whether nothing of it can be received at the moment. */
  suspended: boolean;
  /** Whether they stand at the end of the currency's row, and not on its own page. */
  inRow?: boolean;
};

/** What a member does with one currency: large buttons on its own page, small ones at the end of its row. */
export function Actions({ currency, profile, suspended, inRow }: ActionsProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const member = profile.data?.user;
  const disabled = suspended || (!member && profile.loading);
  const fiat = isFiat(currency) ? currency : undefined;
  const openTrade = () => trade(currency);
  /** Retries whatever part of the profile has failed. */
  async function lead(open: (known: User) => void) {
    const needs = currency === 'USD' ? (['usdBankAccount'] as const) : [];
    const isKnown = member && needs.every((part) => member[part]);
    const known = isKnown ? member : await blocking(outcomeOf(getUser({ needs })));
    if (known) open(known);
  }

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
      onPress={() => void lead((known) => receive(currency, known))}
      {...look}
      // Its longer title takes two lines, and no room of the figures beside it.
      style={inRow ? styles.shrinking : styles.fill}
    />,
    <QoxButton
      key="out"
      title={t(titles[1])}
      {...nameOf(t(titles[1]))}
      disabled={disabled}
      onPress={() => void lead((known) => (fiat ? withdraw(fiat, known) : send(currency, known)))}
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
