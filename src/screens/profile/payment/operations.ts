import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { SIMPLE_USER_QUERY } from '@/api/profile/operations';

export const lineBankDeleteBinding = mutation(
  '_lineBankDeleteBinding',
  graphql(`
    mutation LineBankDeleteBinding {
      lineBankDeleteBinding
    }
  `),
  { refetch: [SIMPLE_USER_QUERY], refusal: 'common:something_wrong' },
);
