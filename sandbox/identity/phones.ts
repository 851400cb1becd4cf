/*
 * Gives a member a phone number in two steps: registering parks the number and sends a code to it,
 * activating spends the code and moves the number to the person. Until then the queries show the
 * old number. A new number can change the account's level and complete what a review waits for, so
 * activation ends with both.
 */
import { member } from '../auth/sessions.ts';
import { setUpSms } from '../auth/twoFactor.ts';
import { kept, type Account, type Area, type Call } from '../brokerage.ts';
import { sendCode, spendCode } from '../codes.ts';
import { demand, personOf, type Person } from './people.ts';
import { grade, review } from './review.ts';

/**
 * Sending and spending must name the same purpose, or the code won't match.
 */
const PURPOSE = 'phone number';

/** The number that waits for its code. */
const pendingOf = kept<Account, { phone?: Person['phone'] }>(() => ({}));

const phoneOf = (call: Call) => personOf(member(call)).phone;

export const phones: Area = {
  /** A number of its own for everybody who is known by name; a company has none. */
  open(account, { accounts }) {
    if (!account.name || account.isCompany) return;
    // Differs by position: the first account gets 912345671, the third 912345673.
    const number = String(912_345_671 + accounts.indexOf(account));
    personOf(account).phone = { countryCode: '886', number };
  },
  Mutation: {
    registerPhoneNumber({ phone: number, countryCode }, call) {
      const account = member(call);
      // The member's own number doesn't count as taken, so it can be registered again.
      const isTaken = call.brokerage.accounts.some((other) => {
        const { phone } = personOf(other);
        return other !== account && phone?.number === number && phone.countryCode === countryCode;
      });
      demand(!isTaken, 'This phone number belongs to another account.', '此手機號碼已被使用。');
      demand(number.length > 5, 'This phone number is too short.', '手機號碼過短。');
      // Set after both demands, so a refused number leaves an earlier pending one in place.
      pendingOf(account).phone = { countryCode, number };
      return sendCode(call, account, PURPOSE, 'SMS', `+${countryCode}${number}`);
    },

    activatePhoneNumber({ otpId, otpToken }, call) {
      const account = member(call);
      spendCode(account, PURPOSE, 'SMS', otpToken, otpId);
      const person = personOf(account);
      // The bill was for the old number.
      if (person.phone && person.secondaryIdType === 'PHONE_BILL') {
        // Back to missing, which puts the level at 0 and holds off a review until another document
        // is there.
        person.submissions.secondaryId = { state: 'missing', isClear: true };
        person.secondaryIdType = null;
      }
      // Must come before grade and review, which both read the phone: going from 886 to 81 can
      // lower level 2 to 1.
      person.phone = pendingOf(account).phone;
      setUpSms(account);
      grade(account);
      review(account);
      return true;
    },
  },
  SimpleUser: {
    phoneCountryCode: (_, call) => phoneOf(call)?.countryCode ?? '',
    phoneNumber: (_, call) => phoneOf(call)?.number ?? '',
    phone(_, call) {
      const phone = phoneOf(call);
      return phone ? phone.countryCode + phone.number : '';
    },
  },
};
