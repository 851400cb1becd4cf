import { ProtocolIcon, SvgIcon, Text, Triangle, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getProtocolObj } from '@/api/currency/protocols';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { Filter } from '../filter';
import { CollectionPicture } from './CollectionPicture';

type FilterControlsProps = { filter: Filter; onChange: (filter: Filter) => void };

/** What there is to choose by, or what was chosen. */
export function FilterControls({ filter, onChange }: FilterControlsProps) {
  const t = useTranslate();
  const { network, collection, hide } = filter;
  if (network || collection || hide) {
    return (
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-label={t('common:clear')}
          onPress={() => onChange({})}
          style={styles.reset}
        >
          <SvgIcon name="icon-evil-close" size={22} />
        </Pressable>
        <View style={styles.chip}>
          <Chosen {...filter} />
        </View>
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={styles.row}
    >
      <Pill
        isList
        onPress={() =>
          NavigationService.navigate('ProtocolSelectionModal', {
            onCompleted: (chosen) => onChange({ network: chosen }),
          })
        }
      >
        {`🚀 ${t('nft:protocols')}`}
      </Pill>
      <Pill
        isList
        onPress={() =>
          NavigationService.navigate('CollectibleSelectionModal', {
            onCompleted: (chosen) => onChange({ collection: chosen }),
          })
        }
      >
        {`👾 ${t('nft:collectibles')}`}
      </Pill>
      <Pill onPress={() => onChange({ hide: true })}>{`👀 ${t('nft:hidden')}`}</Pill>
    </ScrollView>
  );
}

function Chosen({ network, collection }: Filter) {
  const t = useTranslate();
  if (network) {
    const { key, name } = getProtocolObj(network);
    return (
      <>
        <ProtocolIcon name={key} size="XS" />
        <Name>{name}</Name>
      </>
    );
  }
  if (collection) {
    return (
      <>
        <CollectionPicture {...collection} />
        <Name>{collection.name ?? ''}</Name>
      </>
    );
  }
  return <Name>{`👀 ${t('nft:hidden')}`}</Name>;
}

const Name = ({ children }: { children: string }) => (
  <Text tone="strong" numberOfLines={1} style={styles.name}>
    {children}
  </Text>
);

type PillProps = {
  /** Opens a list to choose from. */
  isList?: boolean;
  onPress: () => void;
  children: ReactNode;
};

function Pill({ isList, onPress, children }: PillProps) {
  const { palette } = useTheme();
  return (
    <Pressable role="button" onPress={onPress} style={styles.pill}>
      <Text tone="strong">{children}</Text>
      {isList && <Triangle direction="down" width={8} height={6} color={palette.textColor} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  reset: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: '#f3f3f3',
  },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: 'rgba(238, 84, 87, 0.1)',
  },
  name: { flexShrink: 1, maxWidth: 200 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: '#f3f3f3',
  },
});
