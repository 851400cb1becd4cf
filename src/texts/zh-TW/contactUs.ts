/*
 * Gives the contact details in Chinese, with addresses and company facts taken from the settings
 * on load, while the opening hours are written out here.
 */
import { COMPANY, OFFICES } from '@/services/settings';
import type { Texts } from '../texts';
import type { contactUs as en } from '../en/contactUs';

/**
 * The Taipei address puts its directions in brackets on a second line. The `detail` lines are
 * keyed '1' and '2', so a full key reads `contactUs:call.detail.1`.
 */
export const contactUs: Texts<typeof en> = {
  hq: 'Kestrova 總部',
  taipei_address: `${OFFICES.taipei['zh-TW']}\n（${OFFICES.taipei.directions}）`,
  taipei_open_time: '週一至週日 12:00pm ~ 8:00pm',
  taichung: 'Kestrova 台中門市',
  taichung_address: OFFICES.taichung['zh-TW'],
  taichung_open_time: '10:00am ~ 7:00pm，週二公休',
  moreInfo: '更多資訊',
  mail_to: '寄信至 {{mail}}',
  company_info: 'ⓘ 公司資訊',
  company_name: `公司名稱：${COMPANY.name['zh-TW']}`,
  company_tax_id: `統一編號：${COMPANY.taxId}`,
  online_chat: {
    title: '線上文字客服',
    detail: {
      '1': '週一至週日：10:00am ~ 5:00pm & 6:00pm ~ 8:00pm',
      '2': '即時為您解答問題。非服務時間請留言，我們會儘速回覆。',
    },
  },
  call: {
    title: '電話客服 {{phone}}',
    detail: {
      '1': '週一至週五：10:00am ~ 12:30pm & 1:30pm ~ 6:00pm',
      '2': '若電話忙線中，建議改用線上文字客服，以便即時為您服務。',
    },
  },
};
