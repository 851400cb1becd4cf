/**
 * Names a protocol's contacts; Ethereum gives “All Contacts for Ethereum”.
 */
export const nftContact = {
  all_contacts_for_nft: 'All Contacts for {{protocol}}',
  address_label: '{{protocol}} address',
};
