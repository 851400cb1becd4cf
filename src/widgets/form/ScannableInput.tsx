import { IconButton, TextInput, useResponsive, useTheme } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { NavigationService } from '@/services/navigation';

type ScannableInputProps = ComponentProps<typeof TextInput> & {
  scannerTitle: string;
  onChangeText: (text: string) => void;
};

/** A field for an address or a code, which a phone can scan. */
export function ScannableInput({ scannerTitle, onChangeText, ...field }: ScannableInputProps) {
  const { palette } = useTheme();
  const { isMobile } = useResponsive();
  const scan = () =>
    NavigationService.navigate('QRCodeScannerModal', {
      title: scannerTitle,
      handleBarCodeScanned: ({ data }) => onChangeText(data),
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
            aria-label={scannerTitle}
            color={palette.textColor}
            onPress={scan}
          />
        )
      }
      {...field}
      onChangeText={onChangeText}
    />
  );
}
