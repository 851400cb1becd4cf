import { IconButton, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

type CurrencyFilterProps = {
  currency: string | undefined;
  onChange: (currency: string | undefined) => void;
};

/** Narrows the products down to those of one coin. */
export function CurrencyFilter({ currency, onChange }: CurrencyFilterProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const choose = () =>
    NavigationService.navigate('YieldTab', {
      screen: 'CurrencySelection',
      params: { type: 'yield', onCompleted: onChange },
    });
  return (
    <View style={[styles.box, { borderColor: palette.borderColor }]}>
      <Pressable role="button" style={styles.choice} onPress={choose}>
        <SvgIcon name="icon-search" size={24} color={palette.textColor} />
        <Text tone={currency ? 'strong' : 'plain'}>
          {currency ?? t('yield:filter_placeholder')}
        </Text>
      </Pressable>
      {currency !== undefined && (
        <IconButton
          name="ion-ios-close-circle"
          size={22}
          color="#bdbdbd"
          aria-label={t('clear')}
          onPress={() => onChange(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingLeft: 12,
  },
});
