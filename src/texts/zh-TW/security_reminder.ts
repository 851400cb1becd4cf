import type { Texts } from '../texts';
import type { security_reminder as en } from '../en/security_reminder';

export const security_reminder: Texts<typeof en> = {
  title: '【重要通知】\n虛擬貨幣提領安全提示',
  description1: '不要相信陌生人的感情聲明和投資建議。',
  description2: '保管好個人資訊和帳戶密碼，避免冒用。',
  description3: '不要轉給他人資金或虛擬貨幣，除非合法可靠。',
  description4: '使用官方渠道進行交易和提領，避免第三方平台。',
  description5: '發現可疑活動或詐騙，立即聯繫客服團隊。',
  no_reminder_anymore: '不需再提醒我',
  i_understand: '我了解',
};
