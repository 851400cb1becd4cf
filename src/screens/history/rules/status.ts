import { UNKNOWN } from 'kestrova-native-ui';
import type { Translate } from '@/services/i18n';

/** A record's state in a word. */
export const statusText = (t: Translate, status: string | null | undefined) =>
  status ? t(`status:${status}`) : UNKNOWN;
