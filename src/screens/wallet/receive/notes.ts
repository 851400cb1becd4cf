import { SMART_CONTRACT_ERC20 } from '@/api/currency';
import { BLOCKS_WAITING, OTHER_WARNINGS, SOL_DOC } from '@/api/currency/depositNotes';
import { hasText, type Translate } from '@/services/i18n';
import type { Warning } from '@/widgets/page/Warnings';

/** The network by the name that senders know it by. */
function protocolOf(t: Translate, version: string) {
  const key = `asset:deposit_protocol.${version in SMART_CONTRACT_ERC20 ? 'erc20' : version}`;
  return hasText(key) ? t(key) : version.toUpperCase();
}

/** Coins that are sent over the wrong network are lost: what a sender has to know of the address on this one. */
export function depositNotes(t: Translate, code: string, isSuspended: boolean): Warning[] {
  const version = code.toLowerCase();
  const protocol = protocolOf(t, version);
  const waiting = BLOCKS_WAITING[version];
  const is = (...versions: string[]) => versions.includes(version);
  const notes: (Warning | false | undefined)[] = [
    isSuspended && {
      textKey: 'asset:deposit_suspended_highlight',
      values: { highlight: t('asset:deposit_suspended', { version: protocol }) },
    },
    is('polygonusdc') &&
      (isSuspended
        ? {
            textKey: 'asset:incompatible_deposit_polygonusdc_end',
            link: { title: '', url: t('asset:incompatible_deposit_polygonusdc_end_url') },
          }
        : {
            textKey: 'asset:polygon_native_highlight',
            values: { highlight: t('asset:incompatible_deposit_polygonusdc_support_native') },
          }),
    waiting && {
      textKey: 'asset:blocks_confirmation',
      values: waiting,
    },
    ...(OTHER_WARNINGS[version] ?? []).filter(hasText).map((textKey) => ({ textKey })),
    is('splusdc') && { textKey: 'asset:incompatible_deposit_only_support_splusdc' },
    !is('ada', 'splusdc') && { textKey: 'asset:only_supports', values: { protocol } },
    is('trc20usdt') && {
      textKey: 'asset:incompatible_deposit_trc20usdt',
      values: { bold: t('asset:does_not_capital'), highlight: t('asset:smart_contract_transfers') },
    },
    is('xlm') && {
      textKey: 'asset:xlm_memo_highlight',
      values: { highlight: t('asset:xlm_memo_warning') },
    },
    is('sol') && {
      textKey: 'asset:incompatible_deposit_sol_link',
      link: { title: t('asset:sol_doc'), url: SOL_DOC },
    },
    is('polygonusdc') &&
      isSuspended && {
        textKey: 'asset:incompatible_deposit_polygon_native_polygonusdc',
        link: {
          title: t('asset:not_supported'),
          url: t('asset:incompatible_deposit_polygon_native_polygonusdc_url'),
        },
      },
  ];
  return about(version, notes);
}

/** Any of the texts may name what it is about. */
export const about = (code: string, notes: readonly (Warning | false | undefined)[]) =>
  notes
    .filter((note) => typeof note === 'object')
    .map((note) => ({ ...note, values: { ...note.values, currency: code.toUpperCase() } }));
