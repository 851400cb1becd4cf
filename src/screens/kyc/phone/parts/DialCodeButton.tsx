import { getCountryDialCode, getCountryFlag, Text, Triangle, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

const ROOM = 10;

type DialCodeButtonProps = {
  countryCode: string;
  /** What stands beside it: a long number leaves no room for the code. */
  phone: string;
  onCompleted: (countryCode: string) => void;
};

/** The country of a phone number. */
export function DialCodeButton({ countryCode, phone, onCompleted }: DialCodeButtonProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const dialCode = `+${getCountryDialCode(countryCode)}`;
  return (
    <Pressable
      role="button"
      aria-label={`${t('id_verification:country_code')}, ${dialCode}`}
      style={styles.button}
      onPress={() =>
        NavigationService.navigate('CountrySelection', {
          titleKey: 'country_code',
          showDialCode: true,
          onCompleted,
        })
      }
    >
      <Text tone="strong" bold style={styles.text}>
        {getCountryFlag(countryCode)} {phone.length <= ROOM && dialCode}
      </Text>
      <Triangle direction="down" width={8} height={6} color={palette.textColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { fontSize: 26 },
});
