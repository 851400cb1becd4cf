import type { ComponentProps } from 'react';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { ContactBook } from '@/widgets/contacts/ContactBook';
import { FoundContacts } from '@/widgets/contacts/FoundContacts';
import { chainOf } from './chain';
import {
  deleteNftContact,
  nftContactPages,
  useAllNftContacts,
  type NftContact,
} from './operations';

/** The address book of one chain: to whom the NFT goes. */
export function NftContactScreen({ route }: ScreenProps<'NftContact'>) {
  const { ownershipId, coin } = route.params;
  const t = useTranslate();
  const actions = {
    onChoose: ({ id }: NftContact) =>
      NavigationService.navigate('WithdrawNftDetail', { ownershipId, contactId: id, coin }),
    onAdd: () => NavigationService.navigate('NftContactAdd', route.params),
  };
  return (
    <ContactBook
      heading={t('nftContact:all_contacts_for_nft', { protocol: chainOf(coin)?.name ?? '' })}
      pages={nftContactPages('NftContact_Screen', { coin })}
      pageSize={50}
      remove={(nftContactId) => deleteNftContact('NftContactScreen', { nftContactId })}
      renderFound={(text) => <FoundOnChain {...actions} coin={coin} text={text} />}
      {...actions}
    />
  );
}

type FoundOnChainProps = Omit<ComponentProps<typeof FoundContacts<NftContact>>, 'query'> & {
  coin: string;
};

const FoundOnChain = ({ coin, ...found }: FoundOnChainProps) => (
  <FoundContacts {...found} query={useAllNftContacts('NftContactScreen_SearchScreen', { coin })} />
);
