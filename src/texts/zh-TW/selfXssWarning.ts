import type { Texts } from '../texts';
import type { selfXssWarning as en } from '../en/selfXssWarning';

export const selfXssWarning: Texts<typeof en> = {
  title: '請停止操作！',
  desc: '此功能僅供開發人員使用。若有人要您在這裡複製並貼上任何內容，這就是詐騙，對方將能藉此取得您的 Kestrova 帳戶。',
};
