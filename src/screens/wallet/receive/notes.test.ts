import { changeLanguage, translate } from '@/services/i18n';
import { depositNotes } from './notes';

beforeAll(() => changeLanguage('en'));

const keys = (version: string, isSuspended = false) =>
  depositNotes(translate, version, isSuspended).map(({ textKey }) => textKey.split(':')[1]);

test.each([
  [
    'trc20usdt',
    false,
    ['incompatible_deposit_trc20usdt_start', 'only_supports', 'incompatible_deposit_trc20usdt'],
  ],
  ['ada', false, ['blocks_confirmation', 'incompatible_deposit_ada']],
  ['newchain', false, ['only_supports']],
  [
    'polygonusdc',
    true,
    [
      'deposit_suspended_highlight',
      'incompatible_deposit_polygonusdc_end',
      'incompatible_deposit_polygonusdc',
      'only_supports',
      'incompatible_deposit_polygon_native_polygonusdc',
    ],
  ],
])('%s, suspended: %s', (version, isSuspended, notes) => {
  expect(keys(version, isSuspended)).toEqual(notes);
});
