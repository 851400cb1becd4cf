import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { SIMPLE_USER_QUERY } from '@/api/profile/operations';

const UPLOAD_MS = 180_000;

export const sendKycFile = mutation(
  '_UploadKycFile',
  graphql(`
    mutation UploadKycFile($kycFileInput: KycFileInput!) {
      uploadKycFile(kycFileInput: $kycFileInput) {
        photoIdSubmitted
        photoIdBackSubmitted
        selfieWithIdSubmitted
        secondaryIdSubmitted
      }
    }
  `),
  { refetch: [SIMPLE_USER_QUERY], timeout: UPLOAD_MS },
);
