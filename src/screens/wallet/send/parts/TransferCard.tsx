import { Card, formatDecimal, MComboRow, Separator, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { awaitedText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { placeOf, type Contact } from '@/widgets/contacts/contact';
import { AmountRow } from '@/widgets/orders/AmountRow';
import { FreeTransfer } from '@/widgets/orders/FreeTransfer';

type TransferCardProps = {
  currency: string;
  contact: Contact;
  amount: string;
  fee: string | undefined;
  actual: string | undefined;
  /** What the amount is worth in TWD. */
  estimate: string | undefined;
};

/** An amount on its way to a contact: what leaves, what the network takes and what arrives. */
export function TransferCard({
  currency,
  contact,
  amount,
  fee,
  actual,
  estimate,
}: TransferCardProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { currencyProtocolName: network } = contact;
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <AmountRow
          label={t('asset:send_amount')}
          amount={formatDecimal(amount, 20)}
          currency={currency}
        />
        {estimate && <Text style={styles.right}>≈ {estimate} TWD</Text>}
        <Separator variant="narrow" />
        <MComboRow label={t('transaction:to')} value={contact.name} />
        <Text selectable tone="strong" style={styles.right}>
          {placeOf(contact)}
          {network && ` (${network.toUpperCase()})`}
        </Text>
        {contact.isInternal && <FreeTransfer hEnd />}
        <MComboRow label={t('transaction:fee')} value={awaitedText(fee, currency)} />
        <Separator variant="narrow" />
        <MComboRow
          label={t('transaction:actual_amount')}
          valueView={
            <Text size="heading" tone="accent" role="none" style={styles.right}>
              {awaitedText(actual, currency)}
            </Text>
          }
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 2 },
  right: { textAlign: 'right' },
});
