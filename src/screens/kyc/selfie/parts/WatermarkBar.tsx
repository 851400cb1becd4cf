import { formatTime, Text } from 'kestrova-native-ui';
import { useState, type ReactNode } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';

type WatermarkBarProps = {
  /** Whether it is a part of the photo; otherwise it lies over the camera. */
  isFinal?: boolean;
  /** Stands above the texts. */
  children?: ReactNode;
};

const SIZE = 12;

/** The same share of the photo on every screen, however fine that is. */
function sizeOnScreen(ratio = PixelRatio.get()) {
  const step = ratio < 1.5 ? 0.5 : ratio < 2.5 ? 1.5 : 2.5;
  return (SIZE * step) / ratio;
}

/** Says in the photo whose it is, from when, and that it is good for nothing else. */
export function WatermarkBar({ isFinal, children }: WatermarkBarProps) {
  const t = useTranslate();
  const [today] = useState(() => formatTime(Date.now(), 'YYYY-MM-DD'));
  const { sn } = useUserProfilesCache().data.user;
  const texts = [
    { text: sn.split('-')[0], textAlign: 'left' },
    { text: today, textAlign: 'center' },
    { text: t('secondary_id:for_kestrova_only'), textAlign: 'right' },
  ] as const;
  return (
    <View style={[styles.bar, { height: isFinal ? 60 : 85 }]}>
      {children}
      <View style={styles.texts}>
        {texts.map(({ text, textAlign }) => (
          <Text
            key={textAlign}
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.text, { textAlign, fontSize: sizeOnScreen() }]}
          >
            {text}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  texts: { flexDirection: 'row' },
  text: {
    flex: 1,
    color: 'rgba(255, 255, 255, 0.7)',
    textShadowColor: 'black',
    textShadowRadius: 1,
    textShadowOffset: { width: 1, height: 1 },
  },
});
