import { CheckedIcon } from '@/widgets/page/CheckedIcon';
import { ContactUs } from '@/widgets/links/ContactUs';
import { EmojiWarning } from '@/widgets/page/EmojiWarning';
import { Empty } from '@/widgets/page/Empty';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { FreeTransfer } from '@/widgets/orders/FreeTransfer';
import { GuideToVerifyCard } from '@/widgets/page/GuideToVerifyCard';
import { HistoryStatusIcon } from '@/widgets/history/HistoryStatusIcon';
import { ImageSelector } from '@/widgets/form/ImageSelector';
import { Row } from '@/widgets/page/Row';
import { Separator } from '@/widgets/page/Separator';
import { Named } from '../parts/Named';
import { nothing, type Section } from '../parts/section';

export const widgets: Section = {
  EmojiWarning: (t) => (
    <EmojiWarning
      emoji="💁"
      text={t('member_type:edit_profile_warning')}
      backgroundColor="rgba(190, 190, 190, 0.15)"
    />
  ),
  ContactUs: () => <ContactUs emoji="💁" />,
  'Row, Separator': (t) => (
    <>
      <Row label={t('price')} value="NT$ 3,123,456" />
      <Separator />
      <Row label={t('time')} value="2026-01-31 12:00" />
    </>
  ),
  'CheckedIcon, HistoryStatusIcon': () => (
    <Named
      things={{
        checked: <CheckedIcon checked />,
        unchecked: <CheckedIcon />,
        FINAL: <HistoryStatusIcon status="FINAL" />,
        CANCELLED: <HistoryStatusIcon status="CANCELLED" />,
      }}
    />
  ),
  Empty: (t) => (
    <Empty
      title={t('price_alert:no_alert')}
      desc={t('price_alert:no_alert_desc')}
      buttonText={t('price_alert:create_btn')}
      handlePress={nothing}
    />
  ),
  'GuideToVerifyCard, level 1': () => (
    <GuideToVerifyCard isActivated currency="USD" accountLevel={1} />
  ),
  'GuideToVerifyCard, level 2': () => (
    <GuideToVerifyCard isActivated currency="USD" accountLevel={2} />
  ),
  ImageSelector: (t) => <ImageSelector isCorporate title={t('select_photo')} onSelect={nothing} />,
  FreeTransfer: () => <FreeTransfer />,
  ExternalLink: (t) => <ExternalLink href="https://example.com">{t('footer:faq')}</ExternalLink>,
};
