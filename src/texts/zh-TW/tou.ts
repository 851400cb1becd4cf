import type { Texts } from '../texts';
import type { tou as en } from '../en/tou';

export const tou: Texts<typeof en> = {
  tou: '使用條款',
  privacy_policy: '隱私權政策',
  tou_update: '網站條款更新',
  tou_update_description:
    'Kestrova 已修訂使用條款及／或隱私權政策。點選「同意」，即表示您同意修訂後的內容。若您繼續使用本服務，亦須受其約束。\n\n<0>$t(tou:tou)</0>\n<1>$t(tou:privacy_policy)</1>',
};
