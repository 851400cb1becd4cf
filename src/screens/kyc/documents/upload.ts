import type { Outcome } from '@/api/operations/mutation';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { blocking } from '@/widgets/form/useSubmit';
import type { Submitted } from '../steps';
import { sendKycFile } from './operations';

/** How analytics call what is sent; everything else is a second document. */
const FILES: Record<string, string> = {
  PHOTO_ID: 'photo_id',
  PHOTO_ID_BACK: 'photo_id_back',
  SELFIE_WITH_ID: 'selfie_id',
};

/** One picture can stand for two documents: then it is submitted when both have arrived. */
async function sendAs(caller: string, types: string[], image: string): Promise<Outcome<Submitted>> {
  const endings = await Promise.all(
    types.map((type) => sendKycFile(caller, { kycFileInput: { type, image } })),
  );
  const failed = endings.find(({ error }) => error);
  if (failed) return { error: failed.error };
  const flags = endings.flatMap(({ data }) => Object.entries(data?.uploadKycFile ?? {}));
  return { data: Object.fromEntries(flags.filter(([, isSubmitted]) => isSubmitted === true)) };
}

/** Sends a document. What went wrong is told; what comes back says which document it counts as. */
export async function uploadKycFile(caller: string, types: string[], image: string) {
  const submitted = await blocking(sendAs(caller, types, image));
  const { UPLOAD_SUCCESS, UPLOAD_FAILURE } = GA4_EVENTS.KYC;
  const file = FILES[types[0] ?? ''] ?? 'secondary_id';
  Analytics.trackFirebaseEvent(submitted ? UPLOAD_SUCCESS : UPLOAD_FAILURE, { file });
  return submitted;
}
