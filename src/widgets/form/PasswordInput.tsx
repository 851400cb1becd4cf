import { IconButton, TextInput, useTheme } from 'kestrova-native-ui';
import { useState, type ComponentProps, type ReactNode } from 'react';
import { useTranslate } from '@/services/i18n';

type PasswordInputProps = ComponentProps<typeof TextInput> & {
  /** More buttons beside the text. */
  children?: ReactNode;
};

/** A field whose text is hidden until its eye is opened. */
export function PasswordInput({ children, ...props }: PasswordInputProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const [isHidden, setIsHidden] = useState(true);
  return (
    <TextInput
      placeholder={t('form:password')}
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={isHidden}
      buttons={
        <>
          <IconButton
            role="switch"
            aria-checked={!isHidden}
            aria-label={t('form:show_password')}
            name={isHidden ? 'icon-showpw' : 'icon-hidepw'}
            color={palette.textColor}
            onPress={() => setIsHidden(!isHidden)}
          />
          {children}
        </>
      }
    />
  );
}
