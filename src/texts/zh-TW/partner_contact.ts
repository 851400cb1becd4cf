import type { Texts } from '../texts';
import type { partner_contact as en } from '../en/partner_contact';

export const partner_contact: Texts<typeof en> = {
  title: '新增聯絡人',
  request:
    '第三方服務希望為您新增一位聯絡人。此處無法顯示聯絡人名稱與地址，請確定是您本人剛才在該服務提出申請，再繼續操作。',
  desc: '已新增聯絡人',
};
