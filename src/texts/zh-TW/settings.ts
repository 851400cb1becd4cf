import type { Texts } from '../texts';
import type { settings as en } from '../en/settings';

export const settings: Texts<typeof en> = {
  erase: '清除',
  erase_data: '清除內容與設定',
  erase_data_confirmation: '確定要清除 Kestrova App 上的所有內容與設定嗎？',
};
