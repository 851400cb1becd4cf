import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { NavigationService } from '@/services/navigation';
import type { RouteName, RouteParams } from '@/services/routes';

type State = { pressed: boolean; hovered?: boolean; focused?: boolean };

type LinkToProps<Name extends RouteName> = Omit<PressableProps, 'children' | 'style'> & {
  routeName: Name;
  params?: RouteParams[Name];
  style?: StyleProp<ViewStyle>;
  hoverStyle?: StyleProp<ViewStyle>;
  focusStyle?: StyleProp<ViewStyle>;
  activeStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Leads to a screen of the app. On the web it shows whether it is pointed at, focused or pressed. */
export function LinkTo<Name extends RouteName>({
  routeName,
  params,
  style,
  hoverStyle,
  focusStyle,
  activeStyle,
  onPress,
  ...props
}: LinkToProps<Name>) {
  // The parameters were checked against the route where the link is written.
  const go: (name: RouteName, params?: object) => void = NavigationService.navigate;
  return (
    <Pressable
      role="link"
      {...props}
      style={({ pressed, hovered, focused }: State) => [
        style,
        focused && focusStyle,
        hovered && hoverStyle,
        pressed && activeStyle,
      ]}
      onPress={(event) => {
        go(routeName, params);
        onPress?.(event);
      }}
    />
  );
}
