import { StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { BOT_CHECK_PROVIDER } from '@/services/settings';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { RichText } from '@/widgets/links/RichText';

/** Stands under every form that the bot check guards. */
export function GoogleReCaptchaPolicies() {
  const t = useTranslate();
  return (
    <RichText
      textKey="form:reCaptcha.terms_and_policies"
      values={{
        privacyPolicy: t('form:reCaptcha.privacy_policy'),
        termOfService: t('form:reCaptcha.term_of_service'),
      }}
      components={{
        0: <ExternalLink href={`${BOT_CHECK_PROVIDER}/privacy`} />,
        1: <ExternalLink href={`${BOT_CHECK_PROVIDER}/terms`} />,
      }}
      size="tiny"
      tone="quiet"
      centred
      style={styles.notice}
    />
  );
}

const styles = StyleSheet.create({ notice: { marginHorizontal: 24 } });
