import {
  Drawing,
  IconButton,
  QoxButton,
  ResponsiveView,
  SvgIcon,
  Text,
  useResponsive,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { goToMemberTypeScreen, STAGE } from '@/widgets/guards';
import { BANNER } from './bannerArt';

const BLUE = '#39a1ff';

type BannerProps = { onStart: () => void; onHelp: () => void };

/** What recurring orders are for, and the way to the first one. */
export function Banner({ onStart, onHelp }: BannerProps) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const member = useProfile().data?.user;
  const start = () =>
    member && member.accountLevel < STAGE.CAN_RECEIVE_AND_SEND ? goToMemberTypeScreen() : onStart();
  return (
    <View style={[styles.ground, { height: isDesktop ? 250 : 160 }]}>
      {member && (
        <ResponsiveView style={[styles.content, isDesktop && styles.wide]}>
          <Drawing art={BANNER} width={isDesktop ? 176 : 137} height={isDesktop ? 166 : 129} />
          <View style={styles.words}>
            {isDesktop && (
              <View style={styles.title}>
                <Text size="title" tone="light">
                  {t('recurring_requests:title')}
                </Text>
                <IconButton
                  name="icon-evil-question"
                  size={28}
                  color="white"
                  aria-label={t('recurring_requests:title')}
                  onPress={onHelp}
                />
              </View>
            )}
            <Text tone="light">{t('recurring_requests:header_text')}</Text>
            <View style={styles.button}>
              <QoxButton
                title={t('recurring_requests:cta_button_text')}
                noUpperCase
                buttonStyle={styles.pill}
                textStyle={styles.pillText}
                onPress={start}
              />
              <View style={styles.badge}>
                <SvgIcon name="add" size={14} color={BLUE} />
              </View>
            </View>
          </View>
        </ResponsiveView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { justifyContent: 'center', backgroundColor: BLUE },
  content: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  wide: { flexDirection: 'row-reverse' },
  words: { flex: 1, gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { alignSelf: 'flex-start' },
  pill: {
    minHeight: 40,
    paddingLeft: 44,
    paddingRight: 16,
    borderRadius: 20,
    backgroundColor: '#1f7fd6',
    boxShadow: 'none',
  },
  pillText: { fontSize: 14, textAlign: 'left' },
  badge: {
    position: 'absolute',
    left: 6,
    top: 6,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: 'white',
    pointerEvents: 'none',
  },
});
