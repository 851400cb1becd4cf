import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useResponsive } from '../layout/responsive';
import { MAX_WIDTH } from '../layout/width';
import { palette } from '../theme/palette';
import { Tab, type TabsProps } from './Tab';

type TitledTabBarProps<Value> = TabsProps<Value> & {
  /** Stands before the tabs, in their row. */
  title?: ReactNode;
  /** On a phone the tabs share what room there is; none is narrower than this. */
  tabWidth?: number;
  /** One colour for all labels, on a coloured bar. */
  tint?: string;
  style?: StyleProp<ViewStyle>;
};

/** The tabs at the top of a screen; those that find no room can be scrolled to. */
export function TitledTabBar<Value extends string | number>({
  items,
  value: selected,
  onSelect,
  title,
  tabWidth,
  tint,
  style,
}: TitledTabBarProps<Value>) {
  const { isDesktop } = useResponsive();
  const isShared = !isDesktop && !title;
  const width = tabWidth ?? (isDesktop ? 100 : 105);
  const scroller = useRef<ScrollViewInstance>(null);

  /** The chosen tab may lie beyond the edge, and so may the one after it. */
  function showSelected(animated: boolean) {
    const before = items.findIndex(({ value }) => value === selected) - 1;
    scroller.current?.scrollTo({ x: before * width, animated });
  }
  const follow = useEffectEvent(() => showSelected(true));
  useEffect(() => follow(), [selected]);

  return (
    <View style={[styles.bar, isDesktop ? styles.desktop : styles.phone, style]}>
      {title}
      <ScrollView
        ref={scroller}
        horizontal
        onContentSizeChange={() => showSelected(false)}
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.tabs}
        contentContainerStyle={[styles.row, !!title && styles.atEnd]}
      >
        {items.map(({ label, value }) => {
          const isSelected = value === selected;
          const color = tint ?? (isSelected ? palette.barItemTintColor : palette.barItemColor);
          return (
            <Tab
              key={value}
              label={label}
              isSelected={isSelected}
              onPress={() => onSelect(value)}
              style={[
                styles.tab,
                isShared && styles.shared,
                { minWidth: width, borderColor: isSelected ? color : 'transparent' },
              ]}
              textStyle={[styles.label, { color }]}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end' },
  phone: { minHeight: 37, backgroundColor: palette.barColor },
  desktop: { minHeight: 42, width: MAX_WIDTH, marginHorizontal: 'auto' },
  tabs: { flexGrow: 1 },
  row: { flexGrow: 1 },
  atEnd: { justifyContent: 'flex-end' },
  tab: {
    minHeight: 37,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 3,
  },
  // Not `flexBasis`: phones don't know it in a row that scrolls, and longer labels would take more.
  shared: { flexGrow: 1, width: 0 },
  label: { fontSize: 14, fontWeight: 'bold' },
});
