import { Platform, View } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { DEVICE_LAYOUT } from '../layout/deviceLayout';
import { palette } from './palette';

/** With room for a finger, and in line with the icons of other headers. */
const BackButtonWeb = ({ tintColor = '#fff' }: { tintColor?: string }) => (
  <View style={{ marginLeft: -10, padding: 10 }}>
    <SvgIcon name="icon-arrow-left" size={24} color={tintColor} />
  </View>
);

const IS_WEB = Platform.OS === 'web';

const flat = { elevation: 0, shadowOpacity: 0, borderBottomWidth: 0 };

/** The look of every stack's headers. On a wide web page screens draw their own header row instead. */
export const defaultNavigationOptions = {
  title: '',
  headerShown: DEVICE_LAYOUT.isMobile || DEVICE_LAYOUT.isTabletApp,
  headerTintColor: palette.navigationBarItemColor,
  headerTitleAlign: 'center' as const,
  headerStyle: { ...flat, backgroundColor: palette.navigationBarColor },
  headerBackButtonDisplayMode: 'minimal' as const,
  ...(IS_WEB && {
    headerBackImage: BackButtonWeb,
    animation: 'none' as const,
    ...(DEVICE_LAYOUT.isMobile && { cardStyle: { flex: 1 } }),
  }),
};

export const transparentNavigationOptions = {
  headerTransparent: true,
  headerTintColor: '#1e1e1e',
  headerStyle: { ...flat, backgroundColor: 'transparent' },
};
