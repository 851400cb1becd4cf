import { ERROR_COLOR, IconButton, QoxListItem, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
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
    <QoxListItem
      iconView={<CheckedIcon checked={isDone} />}
      text={title}
      renderText={
        hasHelp ? ({ textStyle }) => <TitleWithHelp title={title} style={textStyle} /> : undefined
      }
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
  );
}

function TitleWithHelp({ title, style }: { title: string; style: StyleProp<TextStyle> }) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <View style={styles.title}>
      <Text style={[style, styles.shrunk]}>{title}</Text>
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
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrunk: { flexShrink: 1 },
  bad: { color: ERROR_COLOR },
  long: { maxWidth: '80%' },
  hint: { paddingBottom: 12 },
});
