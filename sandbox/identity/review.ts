/*
 * Plays the staff who check documents and bank accounts, and derives an account's level from the
 * outcome. A complete set of documents starts a timer that approves them after a minute, unless a
 * button or a test decides sooner. The level is stored on the account and not worked out on
 * reading, so a change to submissions, phone or banks has to be followed by grade.
 */
import type { Account, Area, Verification } from '../brokerage.ts';
import { judgeBank, type BankCurrency } from './bankAccounts.ts';
import { DOCUMENTS, personOf, type Document } from './people.ts';

/** How long our staff take when nobody hurries them from outside. */
const REVIEW_MS = 60_000;

/** What an account may do follows from what is proven of its owner. */
export function grade(account: Account) {
  const { isVerified, submissions, phone } = personOf(account);
  const isKnown =
    isVerified &&
    DOCUMENTS.every((name) => submissions[name].state === 'approved') &&
    (account.isCompany || phone);
  // A company has no phone and counts as local. With everything approved, a TWD bank account gives
  // level 2 to a company or an 886 number, but level 1 to an 81 number.
  const isLocal = account.isCompany || phone?.countryCode === '886';
  account.level = !isKnown ? 0 : isLocal && account.banks.includes('TWD') ? 2 : 1;
}

function approve(account: Account) {
  const person = personOf(account);
  person.isVerified = account.name !== '';
  for (const name of DOCUMENTS) {
    const submission = person.submissions[name];
    // Missing and rejected documents stay as they are, so an account can be verified and still
    // have level 0.
    if (submission.state === 'submitted') submission.state = 'approved';
  }
  account.verification = 'verified';
  grade(account);
}

/**
 * Leaves isVerified alone; the level falls to 0 because one document is no longer approved.
 */
function reject(account: Account, documents: Document[]) {
  const { submissions } = personOf(account);
  for (const name of documents) submissions[name].state = 'rejected';
  account.verification = 'rejected';
  grade(account);
}

/** Begins once everything is there that our staff look at together. */
export function review(account: Account) {
  const { submissions, phone } = personOf(account);
  const isComplete = DOCUMENTS.every((name) => /submitted|approved/.test(submissions[name].state));
  // Callers needn't check first: with a document, the name or the phone lacking, nothing happens.
  if (!isComplete || !account.name || !(account.isCompany || phone)) return;
  account.verification = 'verifying';
  // Looks at the state again when the minute is over, so a refusal in between stands. Without
  // unref the timer would keep the process alive.
  setTimeout(() => account.verification === 'verifying' && approve(account), REVIEW_MS).unref();
}

export function reviewBank(account: Account, currency: BankCurrency) {
  grade(account);
  setTimeout(() => {
    judgeBank(account, currency, 'VERIFIED');
    grade(account);
  }, REVIEW_MS).unref();
}

export const reviews: Area = {
  set: {
    verification(account, state: Verification) {
      if (state === 'verified') approve(account);
      else account.verification = state;
    },
    reject,
    // Needs no grade, since the level doesn't depend on clearness.
    blur(account, documents: Document[]) {
      for (const name of documents) personOf(account).submissions[name].isClear = false;
    },
    /** The state of the bank accounts, by currency. */
    banks(account, states: Partial<Record<BankCurrency, string>>) {
      for (const [currency, state] of Object.entries(states)) {
        judgeBank(account, currency as BankCurrency, state);
      }
      grade(account);
    },
  },
  buttons: {
    'Approve identity': { verification: 'verified' },
    'Refuse the ID’s front': { reject: ['photoId'] },
    'Refuse the ID’s back': { reject: ['photoIdBack'] },
    'Refuse the selfie': { reject: ['selfieWithId'] },
    'Refuse the second document': { reject: ['secondaryId'] },
    'Find the ID’s front blurred': { blur: ['photoId'] },
    'Approve TWD bank account': { banks: { TWD: 'VERIFIED' } },
    'Refuse TWD bank account': { banks: { TWD: 'REJECTED' } },
    'Approve USD bank account': { banks: { USD: 'VERIFIED' } },
    'Refuse USD bank account': { banks: { USD: 'REJECTED' } },
  },
};
