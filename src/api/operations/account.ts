import { graphql } from '../graphql';
import { mutation } from './mutation';

/** Opening, entering, recovering and closing an account. */

export const deleteAccount = mutation(
  '_DeleteAccount',
  graphql(`
    mutation DeleteAccount {
      deleteAccount
    }
  `),
);
