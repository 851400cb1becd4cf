import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { NavigationService } from '@/services/navigation';
import type { RouteName, Screens, Target } from '@/services/routes';
import { followsHere, useHref } from './useHref';

type State = { pressed: boolean; hovered?: boolean; focused?: boolean };

type LinkToProps<Name extends RouteName> = Omit<PressableProps, 'children' | 'style'> & {
  routeName: Name;
  params?: Screens[Name];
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
  const href = useHref({ route: routeName, params } as Target);
  return (
    <Pressable
      role="link"
      {...{ href }}
      {...props}
      style={({ pressed, hovered, focused }: State) => [
        style,
        focused && focusStyle,
        hovered && hoverStyle,
        pressed && activeStyle,
      ]}
      onPress={(event) => {
        if (!followsHere(event)) return;
        go(routeName, params);
        onPress?.(event);
      }}
    />
  );
}
