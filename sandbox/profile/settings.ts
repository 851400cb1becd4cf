import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { send } from '../letters.ts';
import type { NotificationFlagsInput } from '../schema.types.d.ts';

/** The codes of e-invoice carriers, and the field of the profile that has them. */
const CARRIERS: Record<string, { field: string; form: RegExp }> = {
  PHONE_BARCODE: { field: 'phoneBarcode', form: /^\/[A-Z\d+.,-]{7}$/ },
  EMPLOYER_ID: { field: 'employerId', form: /^\d{8}$/ },
  NPO_CODE: { field: 'npoCode', form: /^\d{3,7}$/ },
};

interface Settings {
  language: string;
  invoice: Record<string, string>;
  mails: NotificationFlagsInput;
}

const settingsOf = kept<Account, Settings>(() => ({
  language: 'en',
  invoice: { carrierType: 'UNSET', phoneBarcode: '', npoCode: '', employerId: '' },
  mails: { emailOrder: true, emailTransaction: false },
}));

export const settings: Area = {
  Query: {
    getNotificationFlags: (_, call) => settingsOf(member(call)).mails,
  },
  Mutation: {
    updateLanguage({ languageInput }, call) {
      const { language = '' } = languageInput ?? {};
      if (!['en', 'zh-TW'].includes(language)) throw new Refusal(400, 'No such language.');
      settingsOf(member(call)).language = language;
      return true;
    },
    updateNotificationFlags: ({ notificationFlagsInput }, call) =>
      Object.assign(settingsOf(member(call)).mails, notificationFlagsInput),
    updateInvoice({ invoiceInput: { carrierType, value } }, call) {
      const carrier = CARRIERS[carrierType];
      if (!carrier?.form.test(value)) {
        throw new Refusal(6101, 'There is no such carrier.', '查無此載具。');
      }
      Object.assign(settingsOf(member(call)).invoice, { carrierType, [carrier.field]: value });
      return true;
    },
    deleteAccount(_, call) {
      const text = {
        en: 'Please fill in this form, and we will close your account.',
        'zh-TW': '請填寫此申請書，我們將為您關閉帳戶。',
      };
      send(call, { to: member(call).email, kind: 'mail', text });
      return true;
    },
  },
  SimpleUser: {
    invoice: (_, call) => settingsOf(member(call)).invoice,
  },
  reads: {
    languages: ({ accounts }) =>
      Object.fromEntries(accounts.map((each) => [each.email, settingsOf(each).language])),
  },
};
