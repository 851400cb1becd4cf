/*
 * Names the OTC desk in English and links to its page on the production site.
 */
import { WEB_ORIGINS } from '@/services/settings';

export const otc = {
  title: 'OTC',
  link: `${WEB_ORIGINS.production}/en/otc`,
};
