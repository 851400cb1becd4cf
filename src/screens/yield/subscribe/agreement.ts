import type { TextKey } from '@/texts/texts';
import type { Product } from './operations';

type Terms = { name: TextKey; path: TextKey; fee?: TextKey };

const STANDARD: Terms = {
  name: 'yield:yield_service_agreement',
  path: 'yield:tou_path',
  fee: 'yield:yield_percentage',
};

const ETHEREUM: Terms = {
  name: 'yield:eth2_staking_service_agreement',
  path: 'yield:eth2_staking_tou_path',
  fee: 'yield:eth2_staking_percentage',
};

const DEFI: Terms = { name: 'yield:yield_service_agreement_defi', path: 'yield:orbela_tou_path' };

/** What a member agrees to with a subscription, and what it costs to end one early. */
export function agreementOf({
  pageId,
  type,
}: Pick<Product, 'pageId' | 'type'>): Terms & { textKey: TextKey } {
  const isDefi = type === 'defi';
  const terms = pageId === 'eth2-staking' ? ETHEREUM : isDefi ? DEFI : STANDARD;
  return { ...terms, textKey: isDefi ? 'yield:confirm_agreement_defi' : 'yield:confirm_agreement' };
}
