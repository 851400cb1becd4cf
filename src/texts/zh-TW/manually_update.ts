import type { Texts } from '../texts';
import type { manually_update as en } from '../en/manually_update';

export const manually_update: Texts<typeof en> = {
  title: '有可用的更新',
  content: '您想要安裝更新並重啟 App 嗎？',
  has_update: '請更新至最新版本，確保您享有最佳的交易體驗！',
  no_update: '您的 Kestrova 已是最新版本！',
  update_now: '立即更新',
  already_latest: '您已更新至最新版本',
  restart: 'Kestrova 應用程式更新後將會自動重啟',
  updating: '更新中，請稍候片刻...',
};
