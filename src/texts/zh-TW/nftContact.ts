import type { Texts } from '../texts';
import type { nftContact as en } from '../en/nftContact';

export const nftContact: Texts<typeof en> = {
  all_contacts_for_nft: '{{protocol}} 聯絡人',
  address_label: '{{protocol}} 地址',
};
