import { use, type ReactElement } from 'react';
import {
  FlatList,
  Platform,
  SectionList,
  StyleSheet,
  View,
  type FlatListProps,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Separator } from '../controls/Separator';
import { Text } from '../controls/Text';
import { useResponsive } from '../layout/responsive';
import { MAX_WIDTH } from '../layout/width';
import { useTheme } from '../theme/theme';

export type QoxListSection<Item> = {
  data: readonly Item[];
  headerTitle?: string;
  /** In place of the header that the list would draw. */
  headerView?: ReactElement;
  footerTitle?: string;
  footerView?: ReactElement;
};

type QoxListProps<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  data?: readonly Item[] | null;
  /** A list in sections; it goes before `data`. */
  sections?: readonly QoxListSection<Item>[];
  /** Grouped sections stand apart from each other; the headers of plain ones stick to the top. */
  sectionType?: 'plain' | 'grouped';
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
};

const IS_WEB = Platform.OS === 'web';

const styles = StyleSheet.create({
  wide: { flexGrow: 1, width: MAX_WIDTH, marginHorizontal: 'auto' },
  indented: { paddingLeft: 16 },
  groupTitle: { paddingTop: 28, paddingBottom: 8, paddingHorizontal: 16 },
  groupGap: { height: 32 },
  title: { fontSize: 13, paddingVertical: 6, paddingHorizontal: 16 },
  wideTitle: { fontSize: 15, paddingVertical: 16 },
  footnote: { fontSize: 14, paddingVertical: 8, paddingHorizontal: 16 },
});

const Hairline = () => <Separator variant="plain" />;

const ItemSeparator = () => (
  <View style={[styles.indented, { backgroundColor: useTheme().palette.secondaryBgColor }]}>
    <Hairline />
  </View>
);

type SectionPartProps = { section: QoxListSection<unknown>; isGrouped: boolean };

function SectionHeader({ section: { headerView, headerTitle }, isGrouped }: SectionPartProps) {
  const { palette } = useTheme();
  const isWide = useIsWide();
  if (headerView) return headerView;
  if (isGrouped) {
    return headerTitle ? (
      <Text role="heading" aria-level={2} style={styles.groupTitle}>
        {headerTitle}
      </Text>
    ) : (
      <View style={styles.groupGap} />
    );
  }
  if (!headerTitle) return <Hairline />;
  const colors = {
    color: palette.highlightedTextColor,
    backgroundColor: palette.sectionHeaderColor,
  };
  return (
    <View>
      <Hairline />
      <Text
        role="heading"
        aria-level={2}
        style={[styles.title, colors, isWide && styles.wideTitle]}
      >
        {headerTitle}
      </Text>
      <Hairline />
    </View>
  );
}

function SectionFooter({ section: { footerView, footerTitle }, isGrouped }: SectionPartProps) {
  if (footerView) return footerView;
  if (!isGrouped || !footerTitle) return null;
  return <Text style={styles.footnote}>{footerTitle}</Text>;
}

/** Lists of a wide web page stand in its middle; those of a tablet keep its whole width. */
const useIsWide = () => useResponsive().isDesktop && IS_WEB;

/** The themed list, flat or in sections. Everything else that the platform's list can do is handed on to it. */
export function QoxList<Item>({
  data,
  sections,
  sectionType = 'plain',
  contentContainerStyle,
  ...props
}: QoxListProps<Item>) {
  const isWide = useIsWide();
  const { bottom = 0 } = use(SafeAreaInsetsContext) ?? {};
  const isGrouped = sectionType === 'grouped';
  const list = {
    ItemSeparatorComponent: ItemSeparator,
    ...props,
    // The last row can be scrolled out from beneath the phone's own bar.
    contentContainerStyle: [
      isWide && styles.wide,
      // A 0 would override the caller's own `padding`.
      bottom > 0 && { paddingBottom: bottom },
      contentContainerStyle,
    ],
  };
  if (!sections) return data ? <FlatList {...list} data={data} /> : null;
  return (
    <SectionList<Item, QoxListSection<Item>>
      stickySectionHeadersEnabled={!isGrouped}
      renderSectionHeader={({ section }) => (
        <SectionHeader section={section} isGrouped={isGrouped} />
      )}
      renderSectionFooter={({ section }) => (
        <SectionFooter section={section} isGrouped={isGrouped} />
      )}
      SectionSeparatorComponent={isGrouped ? Hairline : undefined}
      {...list}
      sections={sections}
    />
  );
}
