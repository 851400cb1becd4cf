import { ERROR_COLOR, IconButton, QoxListItem, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { CheckedIcon } from '@/widgets/page/CheckedIcon';
import type { Item } from '../rows';

type ItemRowProps = { item: Item; hasHelp: boolean; onPress: () => void };

/** An item of a level: how it stands, what is wrong with it, and the way to its step. */
export function ItemRow({ item, hasHelp, onPress }: ItemRowProps) {
  const t = useTranslate();
  const { isDone, title, detail, reason, value, isOpen, isBlurred, isPlain } = item;
  return (
    <View>
      <QoxListItem
        iconView={<CheckedIcon checked={isDone} />}
        text={title}
        detailText={reason ?? detail}
        detailTextStyle={reason !== undefined && styles.bad}
        renderDetailText={() =>
          isBlurred && (
            <Text size="small" tone="error" style={styles.hint}>
              {t('member_type:ditto_is_not_clear')}
            </Text>
          )
        }
        value={value}
        valueStyle={[isOpen && styles.bad, item.name === 'email' && styles.long]}
        accessoryType="disclosureIndicator"
        allowsSelection={!isPlain}
        onPress={onPress}
      />
      {hasHelp && <HelpBeside title={title} />}
    </View>
  );
}

/** Lies over the row, behind its title: a button has no other one inside. */
function HelpBeside({ title }: { title: string }) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <View style={styles.help}>
      <Text aria-hidden style={styles.room}>
        {title}
      </Text>
      <IconButton
        name="icon-evil-question"
        aria-label={t('upload_note:selfie_tutorial')}
        size={24}
        color={palette.textColor}
        onPress={() =>
          NavigationService.navigateWebView(
            t('secondary_id:selfie_with_id'),
            t('member_type:detail_link'),
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  help: {
    position: 'absolute',
    top: 10,
    left: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'box-none',
  },
  // As wide as the title beneath.
  room: { fontSize: 16, opacity: 0, pointerEvents: 'none' },
  bad: { color: ERROR_COLOR },
  long: { maxWidth: '80%' },
  hint: { paddingBottom: 12 },
});
