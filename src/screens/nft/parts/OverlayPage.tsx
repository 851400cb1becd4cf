import { AnimatedHeaderScrollView, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { RefreshControl } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DarkStatusBar } from '@/widgets/page/DarkStatusBar';
import { Screen } from '@/widgets/page/Screen';
import { RoundBackButton } from './RoundBackButton';

type OverlayPageProps = {
  title: string;
  children: ReactNode;
  foot?: ReactNode;
  onBack?: () => void;
  onRefresh: () => unknown;
};

/** A phone's page that begins with a picture: its header lies over that, and gets a ground as it scrolls away. */
export function OverlayPage({ title, children, foot, onBack, onRefresh }: OverlayPageProps) {
  const { palette, transparentNavigationOptions } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <Screen
      kind="list"
      header={{
        ...transparentNavigationOptions,
        title,
        headerTitle: () => null,
        headerLeft: () => <RoundBackButton onPress={onBack} />,
      }}
      foot={foot}
      style={{ backgroundColor: 'white' }}
    >
      <AnimatedHeaderScrollView
        headerTitle={title}
        headerTitleStyle={{ color: palette.highlightedTextColor }}
        headerBackgroundColor="#ffffff"
        whileDown={<DarkStatusBar />}
        contentContainerStyle={{ paddingBottom: foot ? 0 : bottom }}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void onRefresh()} />}
      >
        {children}
      </AnimatedHeaderScrollView>
    </Screen>
  );
}
