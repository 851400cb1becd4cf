import type { KycFileType } from '@/api/profile';
import type { TextKey } from '@/texts/texts';
import type { upload_note } from '@/texts/en/upload_note';
import { SvgDriverLicense, SvgHealthID, SvgPassport } from './drawings';

type Note = Exclude<keyof typeof upload_note, 'document_list'>;

/** What the upload of a document says about it. */
export type Sample = {
  drawing?: typeof SvgPassport;
  /** Why it is asked for. */
  about?: TextKey;
  heading?: TextKey;
  /** What it has to be, point by point. */
  notes?: readonly Note[];
};

const front = {
  heading: 'upload_note:title_id_front',
  notes: ['clear', 'colored', 'info', 'not_expired'],
} as const;

const back = {
  heading: 'upload_note:title_id_back',
  notes: ['complete_clear', 'legible'],
} as const;

const about = 'id_verification:taiwan_id_desc';

export const KYC_FILES: Partial<Record<KycFileType, Sample>> = {
  TAIWAN_ID: { drawing: SvgDriverLicense, about, ...front },
  TAIWAN_ID_BACK: { about, ...back },
  ARC: { drawing: SvgDriverLicense, about: 'id_verification:arc_desc', ...front },
  ARC_BACK: { about: 'id_verification:arc_desc', ...back },
  PASSPORT: {
    drawing: SvgPassport,
    about: 'id_verification:secondary_id_desc',
    notes: ['clear', 'colored', 'info', 'passport'],
  },
  HEALTH_ID_CARD: { drawing: SvgHealthID, about, notes: ['clear', 'colored', 'info'] },
  DRIVERS_LICENSE: { drawing: SvgDriverLicense, about, notes: ['clear', 'colored', 'info'] },
  PHONE_BILL: {
    notes: [
      'same_phone_numbrer',
      'within_3_months',
      'number_with_name',
      'carrier_logo',
      'electronic',
    ],
  },
  SELFIE_WITH_ID: { heading: 'upload_note:title_selfie' },
};

const form = {
  heading: 'upload_note:title_pdf',
  notes: ['corporate_new', 'corporate_pdf', 'corporate_file'],
} as const;

export const CORPORATE_FILES: Partial<Record<KycFileType, Sample>> = {
  TAIWAN_ID: { about, ...front },
  TAIWAN_ID_BACK: { about, ...back },
  PASSPORT: { about, ...front },
  SELFIE_WITH_ID: form,
  HEALTH_ID_CARD: form,
};
