import { TabPills } from 'kestrova-native-ui';
import { useState, type ReactElement } from 'react';
import { useTranslate } from '@/services/i18n';

const KINDS = ['token', 'nft'] as const;

type Kind = (typeof KINDS)[number];

type TokenOrNftProps = { names: 'history:orders_tabs' | 'history:transactions_tabs' } & Record<
  Kind,
  ReactElement
>;

/** Two lists in one tab. Only the chosen one is there, and begins anew each time. */
export function TokenOrNft({ names, ...lists }: TokenOrNftProps) {
  const t = useTranslate();
  const [kind, setKind] = useState<Kind>('token');
  return (
    <>
      <TabPills
        items={KINDS.map((value) => ({ value, label: t(`${names}.${value}`) }))}
        value={kind}
        onSelect={setKind}
      />
      {lists[kind]}
    </>
  );
}
