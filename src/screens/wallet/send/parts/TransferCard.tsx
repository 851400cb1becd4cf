import { Card, formatDecimal, MComboRow, Separator, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { Screens } from '@/services/routes';
import { placeOf, type Contact } from '@/widgets/contacts/contact';
import { FreeTransfer } from '@/widgets/orders/FreeTransfer';
import { actualAmount } from '../rules';

const grouped = (amount = '') => formatDecimal(amount, 20);

type TransferCardProps = Screens['SendDetail'] & { contact: Contact };

/** An amount on its way to a contact: what leaves, what the network takes and what arrives. */
export function TransferCard({ currency, amount, fee, estimate, contact }: TransferCardProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { currencyProtocolName: network } = contact;
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <MComboRow
          label={t('asset:send_amount')}
          valueView={
            <Text size="figure" style={styles.right}>
              {grouped(amount)} {currency}
            </Text>
          }
        />
        {estimate && <Text style={styles.right}>≈ {estimate} TWD</Text>}
        <Separator variant="narrow" />
        <MComboRow label={t('transaction:to')} value={contact.name} />
        <Text selectable tone="strong" style={styles.right}>
          {placeOf(contact)}
          {network && ` (${network.toUpperCase()})`}
        </Text>
        {contact.isInternal && <FreeTransfer hEnd />}
        <MComboRow label={t('transaction:fee')} value={`${grouped(fee)} ${currency}`} />
        <Separator variant="narrow" />
        <MComboRow
          label={t('transaction:actual_amount')}
          valueView={
            <Text size="heading" tone="accent" role="none" style={styles.right}>
              {grouped(actualAmount(amount, fee))} {currency}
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
