import type { Screens } from '@/services/routes';

/** A collection as the picker hands it over. */
export type Collection = Parameters<Screens['CollectibleSelectionModal']['onCompleted']>[0];

/** Which of the member's NFTs are shown: those of a chain, by its id, of a collection, the hidden ones, or all. */
export type Filter = { network?: string; collection?: Collection; hide?: true };

export const toQuestion = ({ network, collection, hide }: Filter) => ({
  network,
  collectionId: collection?.id,
  hasImg: false,
  hide,
});
