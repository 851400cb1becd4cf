import type { TypedDocumentNode } from '@apollo/client';
import { graphQLClient } from '../client/client';
import { ifComplete } from '../client/partialResultLink';
import { graphql } from '../graphql';
import { getAuth, getIsAuth } from '../records/session';
import { SIMPLE_USER_QUERY } from './operations';
import { readMember, type Part } from './member';
import {
  hasParts,
  hasSecondFactor,
  processData,
  type ProfileOptions,
  type User,
} from './userProfile';

/** For code outside of screens. These functions throw when no answer comes, as that says nothing about the member. */

const NO_MEMBER = 'The server told nothing of the member';

async function ask<Me>(query: TypedDocumentNode<{ me: Me | null }>) {
  const { data } = await graphQLClient.query({ query, fetchPolicy: 'network-only' });
  const answer = ifComplete(data);
  if (!answer?.me) throw new Error(NO_MEMBER);
  return answer.me;
}

/** The member from the cache or, with `skipCache`, from the server; an empty profile while nobody is signed in. */
export async function getUser<const Needed extends Part = never>({
  skipCache = false,
  needs = [],
}: ProfileOptions<Needed> = {}): Promise<User<Needed>> {
  const profile = processData(
    getIsAuth() ? await askForMember(skipCache) : null,
    getAuth().isActivated,
  );
  if (!hasParts(profile, needs)) throw new Error(NO_MEMBER);
  return profile.user;
}

async function askForMember(skipCache: boolean) {
  const { data } = await graphQLClient.query({
    query: SIMPLE_USER_QUERY,
    fetchPolicy: skipCache ? 'network-only' : 'cache-first',
  });
  const member = data && (ifComplete(data)?.me?.simpleUser ?? readMember());
  if (!member) throw new Error(NO_MEMBER);
  return member;
}

const PendingOrderQuery = graphql(`
  query PendingOrderQuery {
    me {
      pendingBuyOrder {
        id
      }
    }
  }
`);

/** The buy order that awaits its payment. Other devices change it too, so it never comes from the cache. */
export const getPendingBuyOrder = async () =>
  getIsAuth() ? (await ask(PendingOrderQuery)).pendingBuyOrder : null;

const BankEditableQuery = graphql(`
  query BankEditableQuery {
    me {
      simpleUser {
        id
        twoFactorType
        fullName
      }
      pendingBuyOrder {
        id
        paymentType
      }
    }
  }
`);

/** What decides whether the member may bind a bank account now. */
export async function getBankPrerequisites() {
  if (!getIsAuth()) return { pendingBuyOrder: null, hasMFA: false, hasBasicInfo: false };
  const { simpleUser, pendingBuyOrder } = await ask(BankEditableQuery);
  if (!simpleUser) throw new Error(NO_MEMBER);
  return {
    pendingBuyOrder,
    hasMFA: hasSecondFactor(simpleUser.twoFactorType),
    hasBasicInfo: Boolean(simpleUser.fullName),
  };
}
