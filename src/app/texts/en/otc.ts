/*
 * English texts for OTC; the link leads to the production site in every environment.
 */
import { WEB_ORIGINS } from '@/app/services/settings';

export const otc = {
  title: 'OTC',
  link: `${WEB_ORIGINS.production}/en/otc`,
};
