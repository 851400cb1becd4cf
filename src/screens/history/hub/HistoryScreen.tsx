import {
  HeaderButtons,
  HeaderCloseButton,
  HeaderIcon,
  SvgIcon,
  Text,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { LinkTo } from '@/widgets/links/LinkTo';
import { Screen } from '@/widgets/page/Screen';

/** All that has happened to the member's money, in a tab for each kind. */
export function HistoryScreen({
  route,
  children,
}: ScreenProps<'History'> & { children: ReactNode }) {
  return (
    <Screen
      kind="list"
      header={{
        headerLeft: () => !route.params?.isFromDesktopHeader && <HeaderCloseButton />,
        headerRight: () => <ExportButton />,
      }}
    >
      {children}
    </Screen>
  );
}

function ExportButton() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const icon = 'icon-evil-share-apple';
  const label = t('exportTransactionHistory:header_button');
  if (isDesktop) {
    return (
      <LinkTo routeName="ExportTransactionHistory" style={styles.button}>
        <View style={[styles.disc, { backgroundColor: palette.secondaryBgColor }]}>
          <SvgIcon name={icon} size={24} color={palette.textColor} />
        </View>
        <Text>{label}</Text>
      </LinkTo>
    );
  }
  return (
    <HeaderButtons>
      <HeaderIcon
        name={icon}
        aria-label={label}
        onPress={() => NavigationService.navigate('ExportTransactionHistory')}
      />
    </HeaderButtons>
  );
}

const styles = StyleSheet.create({
  // Can be pressed beside it, too, without taking that room.
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: -10,
    marginHorizontal: -20,
    paddingVertical: 10,
    paddingHorizontal: 30,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
  },
});
