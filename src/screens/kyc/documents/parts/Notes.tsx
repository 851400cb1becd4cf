import { SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KycFileType } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { LICENSE_PAGE } from '@/services/settings';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { RichText } from '@/widgets/links/RichText';
import { Reason } from '../../parts/Reason';
import { CORPORATE_FILES, KYC_FILES } from '../samples';
import { SELFIE_HELP } from './selfieHelp';

type NotesProps = {
  type: KycFileType;
  isCorporate: boolean;
  /** What the ID is called that is held in a selfie. */
  idName: string;
};

/** What a document has to look like, and why it is asked for. */
export function Notes({ type, isCorporate, idName }: NotesProps) {
  const t = useTranslate();
  const files = isCorporate ? CORPORATE_FILES : KYC_FILES;
  const { drawing: Sample, about, heading = 'upload_note:title', notes = [] } = files[type] ?? {};
  const isSelfie = type === 'SELFIE_WITH_ID' && !isCorporate;
  return (
    <>
      {Sample && (
        <View style={styles.picture}>
          <Sample />
        </View>
      )}
      {isSelfie && (
        <View style={styles.picture}>
          <SvgIcon name={SELFIE_HELP.picture} />
        </View>
      )}
      {about && <Reason textKey={about} />}
      <View style={styles.list}>
        <Text size="heading">{t(heading)}</Text>
        {notes.map((note) => (
          <Point key={note}>{t(`upload_note:${note}`).trim()}</Point>
        ))}
        {isSelfie && <SelfiePoints idName={idName} />}
        {type === 'DRIVERS_LICENSE' && !isCorporate && (
          <Point>
            {t('upload_note:drivers_license_prefix')}
            <ExternalLink href={LICENSE_PAGE}>{t('upload_note:drivers_license_link')}</ExternalLink>
            {t('upload_note:drivers_license')}
          </Point>
        )}
      </View>
      {isSelfie && (
        <Text role="link" tone="link" onPress={SELFIE_HELP.open}>
          {t(SELFIE_HELP.link)}
        </Text>
      )}
      {type === 'PHONE_BILL' && !isCorporate && (
        <Text role="link" tone="link" onPress={() => NavigationService.navigate('PhoneBill')}>
          {t('upload_note:see_samples')}
        </Text>
      )}
    </>
  );
}

function SelfiePoints({ idName }: { idName: string }) {
  const t = useTranslate();
  return (
    <>
      <Point>{t('upload_note:you')}</Point>
      <Point>
        <RichText
          textKey="upload_note:holding"
          values={{ type: idName }}
          components={{ 0: <Text bold /> }}
        />
      </Point>
      {SELFIE_HELP.needsPaper && (
        <Point>
          <RichText
            textKey="upload_note:paper_note"
            values={{ note: t('upload_note:only_for_kestrova') }}
            components={{ 0: <Text bold tone="accent" /> }}
          />
        </Point>
      )}
    </>
  );
}

const Point = ({ children }: { children: ReactNode }) => (
  <View style={styles.point}>
    <Text style={{ color: useTheme().palette.successColor }}>✓</Text>
    <Text style={styles.words}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  list: { gap: 10 },
  point: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
