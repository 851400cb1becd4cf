import { Text, useTheme } from 'kestrova-native-ui';
import { useEffect, useState, type ReactNode } from 'react';

const FLASH_MS = 400;

/** A text that stands out for a moment when it appears and whenever `value` changes. */
export function FlashOnChangeText({ value, children }: { value: string; children: ReactNode }) {
  const { palette } = useTheme();
  const [known, setKnown] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setKnown(value), FLASH_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return (
    <Text
      bold
      style={{ textAlign: 'right', color: value === known ? '#000' : palette.primaryColor }}
    >
      {children}
    </Text>
  );
}
