import { WEB_ORIGINS } from '@/services/settings';
import type { Texts } from '../texts';
import type { otc as en } from '../en/otc';

export const otc: Texts<typeof en> = {
  title: 'OTC',
  link: `${WEB_ORIGINS.production}/zh-TW/otc`,
};
