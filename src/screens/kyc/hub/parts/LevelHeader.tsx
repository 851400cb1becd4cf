import { QoxListItem, useTheme } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { AvatarRenderer } from '@/widgets/avatar/AvatarRenderer';

const TEXTS = {
  1: { title: 'member_type:tier1', detail: 'member_type:tier1_feature' },
  2: { title: 'member_type:tier2', detail: 'member_type:tier2_feature' },
} as const;

/** What a level is called, what it is good for, and whether the member has it. */
export function LevelHeader({ level, reached }: { level: 1 | 2; reached: number }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { title, detail } = TEXTS[level];
  return (
    <QoxListItem
      role="heading"
      aria-level={2}
      iconView={<AvatarRenderer level={level} checked={reached >= level} />}
      text={t(title)}
      textStyle={{ fontSize: 18, fontWeight: '500', color: palette.highlightedTextColor }}
      detailText={t(detail)}
      style={{ paddingVertical: 4, backgroundColor: palette.primaryBgColor }}
    />
  );
}
