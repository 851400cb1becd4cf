import { useTranslate } from '@/services/i18n';
import { ScannableInput } from '../form/ScannableInput';
import { trimAddress } from './contact';

type AddressInputProps = {
  /** Whose address it is; the scanner's title names it. */
  currency: string;
  label: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
};

export function AddressInput({ currency, onChangeText, ...field }: AddressInputProps) {
  const t = useTranslate();
  return (
    <ScannableInput
      scannerTitle={t('scan_qr_code_address', { currency })}
      onChangeText={(text) => onChangeText(trimAddress(text))}
      {...field}
    />
  );
}
