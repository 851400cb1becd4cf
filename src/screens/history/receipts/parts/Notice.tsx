import { Text } from 'kestrova-native-ui';
import { useTranslate, type Values } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { openHistory } from '@/widgets/links/openHistory';
import { RichText } from '@/widgets/links/RichText';

type NoticeProps = { textKey: TextKey; values?: Values; onPress?: () => void };

/** A sentence under a receipt; a press on what is tagged in it leads on. */
export const Notice = ({ onPress, ...text }: NoticeProps) => (
  <RichText
    {...text}
    size="small"
    components={[<Text key="link" role="link" tone="link" onPress={onPress} />]}
  />
);

type HistoryNoticeProps = {
  area: 'yield' | 'stake';
  /** The tab of the history that has the record. */
  tab: 'HistoryTransaction' | 'HistoryLending' | 'HistoryStake';
};

/** Tells where to find a record later on, after it has just been made. */
export function HistoryNotice({ area, tab }: HistoryNoticeProps) {
  const t = useTranslate();
  return (
    <Notice
      textKey={`${area}:detail.history_notice`}
      values={{ history: t(`${area}:detail.history`) }}
      onPress={() => openHistory(tab)}
    />
  );
}
