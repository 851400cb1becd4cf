import { IconButton, TextInput, useTheme } from 'kestrova-native-ui';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

type PasswordInputProps = React.ComponentProps<typeof TextInput> & {
  /** More buttons beside the field. */
  children?: ReactNode;
};

/** A field whose text is hidden until its eye is opened. */
export function PasswordInput({ children, ...props }: PasswordInputProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const [isHidden, setIsHidden] = useState(true);
  return (
    <View style={styles.row}>
      <TextInput
        fill
        placeholder={t('form:password')}
        autoCapitalize="none"
        autoCorrect={false}
        {...props}
        secureTextEntry={isHidden}
      />
      <IconButton
        role="switch"
        aria-checked={!isHidden}
        aria-label={t('form:show_password')}
        name={isHidden ? 'icon-showpw' : 'icon-hidepw'}
        color={palette.textColor}
        onPress={() => setIsHidden(!isHidden)}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
