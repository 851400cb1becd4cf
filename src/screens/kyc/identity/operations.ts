import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { SIMPLE_USER_QUERY } from '@/api/profile/operations';

export const updateUserProfile = mutation(
  '_UpdateUserProfile',
  graphql(`
    mutation UpdateUserProfile($userProfileInput: UserProfileInput!) {
      updateUserProfile(userProfileInput: $userProfileInput) {
        fullName
        birthday
        identityNumber
        arcNumber
      }
    }
  `),
  { refetch: [SIMPLE_USER_QUERY] },
);
