import type { Texts } from '../texts';
import type { partner_contact as en } from '../en/partner_contact';

export const partner_contact: Texts<typeof en> = {
  title: '新增聯絡人',
  request: '第三方服務希望為您新增一位聯絡人。',
  desc: '已新增聯絡人',
};
