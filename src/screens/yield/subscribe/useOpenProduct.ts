import { useIsFocused } from '@react-navigation/native';
import { showSnackBar } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
import { useMissing } from '@/widgets/page/useMissing';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { isFull, isOpen } from '../rules';
import type { Product, useLendingProduct } from './operations';

function refusalOf(product: Product | null): TextKey | undefined {
  if (product && isOpen(product)) return undefined;
  return product?.status === 'fundraising' && isFull(product)
    ? 'yield:full'
    : 'yield:not_fundraising_product';
}

/** The product that a member wants to subscribe to. One that takes no subscriptions closes the flow. */
export function useOpenProduct({ data, ...query }: ReturnType<typeof useLendingProduct>) {
  const isFocused = useIsFocused();
  useOnReturn(() => void query.refetch());
  useMissing(query.error, () => NavigationService.close('SubscribeModal'));
  const refusal = data && refusalOf(data.product);
  useEffect(() => {
    if (!refusal || !isFocused) return;
    NavigationService.close('SubscribeModal');
    showSnackBar(translate(refusal), { status: 'error' });
  }, [refusal, isFocused]);
  return {
    ...query,
    data: data?.product && !refusal ? { ...data, product: data.product } : undefined,
    loading: query.loading || refusal !== undefined,
  };
}
