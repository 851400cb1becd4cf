import { HOST_URL } from '@/services/sitePages';
import type { TextKey } from '@/texts/texts';
import type { Product } from './documents';

type Agreement = { sentence: TextKey; name: TextKey; path: TextKey; fee?: TextKey };

const STANDARD: Agreement = {
  sentence: 'yield:confirm_agreement',
  name: 'yield:yield_service_agreement',
  path: 'yield:tou_path',
  fee: 'yield:yield_percentage',
};

const ETHEREUM: Agreement = {
  sentence: 'yield:confirm_agreement',
  name: 'yield:eth2_staking_service_agreement',
  path: 'yield:eth2_staking_tou_path',
  fee: 'yield:eth2_staking_percentage',
};

const DEFI: Agreement = {
  sentence: 'yield:confirm_agreement_defi',
  name: 'yield:yield_service_agreement_defi',
  path: 'yield:orbela_tou_path',
};

/** What a member agrees to with a subscription; each language has terms of its own. */
export function agreementOf({ pageId, type }: Pick<Product, 'pageId' | 'type'>) {
  if (pageId === 'eth2-staking') return ETHEREUM;
  return type === 'defi' ? DEFI : STANDARD;
}

export const termsAt = (path: string) => `${HOST_URL}${path}`;
