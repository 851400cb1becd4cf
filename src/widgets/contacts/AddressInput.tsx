import { IconButton, TextInput, useResponsive, useTheme } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { trimAddress } from './contact';

type AddressInputProps = {
  /** Whose address it is; the scanner's title names it. */
  currency: string;
  label: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
};

/** A field for an address, which a phone can scan. */
export function AddressInput({ currency, onChangeText, ...field }: AddressInputProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isMobile } = useResponsive();
  const title = t('scan_qr_code_address', { currency });
  const change = (text: string) => onChangeText(trimAddress(text));
  const scan = () =>
    NavigationService.navigate('QRCodeScannerModal', {
      title,
      handleBarCodeScanned: ({ data }) => change(data),
    });
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      buttons={
        isMobile && (
          <IconButton
            name="icon-qrcode"
            aria-label={title}
            color={palette.textColor}
            onPress={scan}
          />
        )
      }
      {...field}
      onChangeText={change}
    />
  );
}
