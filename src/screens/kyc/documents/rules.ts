import type { KycFileType } from '@/api/profile';
import { hasText, type Translate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';

const SENT: Partial<Record<KycFileType, string>> = {
  TAIWAN_ID: 'PHOTO_ID',
  TAIWAN_ID_BACK: 'PHOTO_ID_BACK',
  ARC_BACK: 'PHOTO_ID_BACK',
};

/** What the server calls a document. The passport of a company's responsible person counts as both sides of the ID. */
export function sentAs(type: KycFileType, isCorporate: boolean): string[] {
  if (type === 'PASSPORT' && isCorporate) return ['PHOTO_ID', 'PHOTO_ID_BACK'];
  if (type === 'ARC' && !isCorporate) return ['PHOTO_ID'];
  return [SENT[type] ?? type];
}

const CORPORATE_TITLES: Partial<Record<KycFileType, TextKey>> = {
  TAIWAN_ID: 'member_type:upload_corporate_id_front_title',
  PASSPORT: 'member_type:upload_corporate_id_front_title',
  TAIWAN_ID_BACK: 'member_type:upload_corporate_id_back_title',
  SELFIE_WITH_ID: 'member_type:upload_business_registration_form_title',
  HEALTH_ID_CARD: 'member_type:upload_account_application_form_title',
};

export function nameOf(type: KycFileType, t: Translate) {
  const key = `secondary_id:${type.toLowerCase()}`;
  return hasText(key) ? t(key).trim() : '';
}

export function titleOf(type: KycFileType, isCorporate: boolean, t: Translate) {
  const ofCompany = isCorporate && CORPORATE_TITLES[type];
  return ofCompany ? t(ofCompany) : t('secondary_id:nav_title', { type: nameOf(type, t) });
}
