import type { KycFileType, User } from '@/api/profile';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';

/** What somebody has to show depends on who it is. */
export type Holder = 'citizen' | 'foreigner' | 'company';

export const holderOf = ({ isCorporate, nationality }: User): Holder =>
  isCorporate ? 'company' : /^(TW)?$/.test(nationality) ? 'citizen' : 'foreigner';

type KycDocument = {
  title: TextKey;
  detail?: TextKey;
  /** The document to upload, or the list to choose it from. */
  opens: KycFileType | 'IDTypeSelection' | 'CorpIDTypeSelection';
};

const selfie: KycDocument = {
  title: 'member_type:feature_selfie_with_id',
  opens: 'SELFIE_WITH_ID',
};

/** The documents of level 1, by the names that the profile has for them. */
export const KYC_DOCUMENTS = {
  photoId: {
    citizen: { title: 'member_type:feature_photo_id', opens: 'TAIWAN_ID' },
    foreigner: { title: 'member_type:feature_arc', opens: 'ARC' },
    company: {
      title: 'member_type:corporate_id_front',
      detail: 'member_type:corporate_id_detail_text',
      opens: 'CorpIDTypeSelection',
    },
  },
  photoIdBack: {
    citizen: { title: 'member_type:feature_photo_id_back', opens: 'TAIWAN_ID_BACK' },
    foreigner: { title: 'member_type:feature_arc_back', opens: 'ARC_BACK' },
    company: {
      title: 'member_type:corporate_id_back',
      detail: 'member_type:corporate_back_id_detail_text',
      opens: 'TAIWAN_ID_BACK',
    },
  },
  selfieWithId: {
    citizen: selfie,
    foreigner: selfie,
    company: { title: 'member_type:business_registration_form', opens: 'SELFIE_WITH_ID' },
  },
  secondaryId: {
    citizen: {
      title: 'member_type:feature_secondary_id',
      detail: 'member_type:feature_secondary_id_desc',
      opens: 'IDTypeSelection',
    },
    foreigner: { title: 'member_type:feature_passport', opens: 'PASSPORT' },
    company: { title: 'member_type:account_application_form', opens: 'HEALTH_ID_CARD' },
  },
} satisfies Record<string, Record<Holder, KycDocument>>;

export type KycDocumentName = keyof typeof KYC_DOCUMENTS;

export const documentOf = (name: KycDocumentName, user: User): KycDocument =>
  KYC_DOCUMENTS[name][holderOf(user)];

/** Leads to where the document is uploaded. */
export function openDocument(name: KycDocumentName, user: User) {
  const { opens } = documentOf(name, user);
  if (opens === 'CorpIDTypeSelection') NavigationService.navigate(opens);
  else if (opens === 'IDTypeSelection') {
    NavigationService.navigate(opens, { category: 'secondary_id' });
  } else NavigationService.navigate('KYCFile', { type: opens });
}
