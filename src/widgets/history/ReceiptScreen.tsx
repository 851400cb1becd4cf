import type { ComponentProps } from 'react';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { LoadingReceipt } from './ReceiptCard';

type ReceiptScreenProps<Data> = Pick<ComponentProps<typeof Screen>, 'header' | 'foot'> &
  Pick<ComponentProps<typeof Loaded<Data>>, 'query' | 'children'>;

/** Shows the record that a query brings. */
export const ReceiptScreen = <Data,>({ query, children, ...screen }: ReceiptScreenProps<Data>) => (
  <Screen {...screen}>
    <Loaded query={query} placeholder={<LoadingReceipt />}>
      {children}
    </Loaded>
  </Screen>
);
