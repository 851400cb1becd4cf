import type { KycFileType } from '@/api/profile';
import { sentAs } from './rules';

test.each<[KycFileType, string[], string[]]>([
  ['TAIWAN_ID', ['PHOTO_ID'], ['PHOTO_ID']],
  ['ARC', ['PHOTO_ID'], ['ARC']],
  ['ARC_BACK', ['PHOTO_ID_BACK'], ['PHOTO_ID_BACK']],
  ['PASSPORT', ['PASSPORT'], ['PHOTO_ID', 'PHOTO_ID_BACK']],
  ['HEALTH_ID_CARD', ['HEALTH_ID_CARD'], ['HEALTH_ID_CARD']],
])('%s is sent as %j, by a company as %j', (type, ofPerson, ofCompany) => {
  expect([sentAs(type, false), sentAs(type, true)]).toEqual([ofPerson, ofCompany]);
});
