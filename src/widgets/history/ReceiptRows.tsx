import { CopyableLink, MComboRow, showSnackBar } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { secondText } from './times';

export const TimeRow = ({ label, time }: { label: string; time?: number | string | null }) =>
  !!time && <MComboRow label={label} value={secondText(time)} />;

type NumberRowProps = { label: TextKey; number: string; url?: string; variant?: string };

/** The number of a transaction outside of the brokerage, to be copied or looked up. */
export function NumberRow({ label, number, url, variant }: NumberRowProps) {
  const t = useTranslate();
  return (
    <>
      <MComboRow label={t(label)} />
      <CopyableLink
        variant={variant}
        url={url}
        onCopy={() => showSnackBar(t('asset:address_copy_successful'))}
      >
        {number}
      </CopyableLink>
    </>
  );
}

export const BankNumberRow = ({ number }: { number: string }) => (
  <NumberRow
    label="transaction:transaction_id_for_line_bank"
    number={number}
    variant="lineBankTxID"
  />
);
