/*
 * Keeps the NFTs of each member and answers what is asked about them. A member's list starts from
 * the account: a long sample for the collector, six herons or nothing for others. After that the
 * same objects are changed in place: arrivals and purchases go in at the front, hiding writes to
 * the entry, and a withdrawal lowers its counts. Handlers that name one entry find it through
 * nftOf, which refuses an id that isn't in the member's list. The profile picture is kept apart
 * from the list, as an id only.
 */
import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { nftTransfersOf } from '../history/nfts.ts';
import { pageOf } from '../pages.ts';
import {
  COLLECTIONS,
  ENDLESS,
  heron,
  lantern,
  ODDITIES,
  withAddresses,
  type Collection,
  type Media,
} from './collections.ts';
import { addressOf, newHash } from './networks.ts';
import { traitsOf } from './pixels.ts';

export interface Owned extends Media {
  /**
   * Names this entry in the member's list. The piece itself is named by collection and tokenId
   * together.
   */
  id: string;
  name: string;
  tokenId: string;
  description: string;
  properties: { trait: string; value: string }[];
  collection: Collection;
  /**
   * Includes the locked copies, so with count 2 and locked 1 one more copy can be sent.
   */
  count: number;
  /** Copies that are on their way to somebody. */
  locked: number;
  hide: boolean;
  updatedAt: number;
}

type Piece = Pick<Owned, 'name' | 'tokenId' | 'collection'> & Partial<Owned>;

/**
 * The piece is spread last, so whatever it brings replaces a default. An id among its fields would
 * replace the random one too, so callers pass only what belongs to the piece.
 */
export const own = (piece: Piece): Owned => ({
  id: randomUUID(),
  description: '',
  properties: [],
  count: 1,
  locked: 0,
  hide: false,
  updatedAt: Date.now(),
  ...piece,
});

const { herons, lanterns, oddities, prizes } = COLLECTIONS;

const ownHeron = (number: number) =>
  own({
    name: `Night Heron #${number}`,
    tokenId: String(number),
    description: 'It waits for the moon.\\nThen it waits for a fish.',
    properties: traitsOf(number),
    collection: herons,
    ...heron(number),
  });

const ownLantern = (number: number) =>
  own({
    name: `天燈 #${number}`,
    tokenId: String(number),
    properties: traitsOf(number),
    collection: lanterns,
    ...lantern(number),
  });

/**
 * The index only serves to make a token id: index 1 gives a row of 24 twos. The kind is the type
 * of the file, or that of the image where there is no file type. Fields of the media win over
 * those set here.
 */
const ownOddity = (media: Media & { name: string }, index: number) =>
  own({
    tokenId: `${index + 1}`.repeat(24),
    collection: oddities,
    properties: [{ trait: 'Kind', value: media.mimeType ?? media.imgMimeType ?? '' }],
    ...media,
  });

const several = <Made>(count: number, make: (index: number) => Made) =>
  Array.from({ length: count }, (_, index) => make(index));

/** One of every kind, and so many that they come in several pages. */
const collect = () => [
  ...Object.values(ODDITIES).map(ownOddity),
  { ...ownHeron(812), locked: 1 },
  { ...ownHeron(813), count: 2, locked: 1 },
  ...several(32, (index) => ownHeron(4700 - index)),
  ...several(16, (index) => ownLantern(160 + index)),
  ...several(3, (index) =>
    own({
      name: `You have won ${index + 1} ETH`,
      tokenId: String(index),
      description: 'Open the site in my name.',
      collection: prizes,
      hide: true,
    }),
  ),
];

const COLLECTOR = 'collector@example.com';

/** Newest first. */
export const nftsOf = kept((account: Account): Owned[] => {
  // The collector's entries include herons that are partly or wholly locked and prizes that are
  // hidden, so these states can be seen without doing anything first.
  if (account.email === COLLECTOR) return collect();
  // The numbers run downwards, from 4700 to 4695.
  return account.owns.QOX ? several(6, (index) => ownHeron(4700 - index)) : [];
});

export function nftOf(account: Account, id: string) {
  const nft = nftsOf(account).find((each) => each.id === id);
  if (nft) return nft;
  throw new Refusal(404, 'You have no such NFT.', '您沒有此 NFT。');
}

/** What each member shows as profile picture, by the id of the NFT. */
const avatars = kept<Account, { id?: string }>(() => ({}));

/**
 * Looks the id up again each time, so a picture goes away by itself once its NFT has left the
 * list. Without a chosen id nothing matches.
 */
const avatarOf = (account: Account) => nftsOf(account).find(({ id }) => id === avatars(account).id);

/** An NFT comes from an outside address. */
function arrive(account: Account, kind: string) {
  // A kind that is neither 'endless' nor a key of ODDITIES brings a heron with a random number
  // from 0 to 3999, below the 4700 series that members start with.
  const oddity = kind === 'endless' ? ENDLESS : ODDITIES[kind];
  const nft = oddity ? ownOddity(oddity, 0) : ownHeron(Math.floor(Math.random() * 4000));
  nftsOf(account).unshift(nft);
  // The arrival is recorded as confirmed at once, with no timer as there is for withdrawals.
  nftTransfersOf(account).unshift({
    id: randomUUID(),
    type: 'deposit',
    state: 'confirmed',
    name: nft.name,
    tokenId: nft.tokenId,
    network: nft.collection.network,
    fromAddress: '0x52908400098527886E0F7030069857D2E4169EE7',
    toAddress: addressOf(account),
    fee: '0',
    txid: newHash(),
    createdAt: Date.now(),
    updatedAt: Date.now(),
  });
}

export const holdings: Area = {
  accounts: [
    {
      email: COLLECTOR,
      shows: '60 NFTs on both chains, one of every kind of media',
      name: '許書豪',
      owns: { TWD: '48000', QOX: '320' },
    },
  ],

  Query: {
    nftOwnerships({ network, collectionId, hasImg, hide, pageInput }, call) {
      // Leaving out hide means the same as false here, so visible and hidden NFTs never come in
      // one answer. The other conditions count only when they are given.
      const found = nftsOf(member(call)).filter(
        (nft) =>
          nft.hide === (hide === true) &&
          (!network || nft.collection.network === network) &&
          (!collectionId || nft.collection.id === collectionId) &&
          (!hasImg || nft.imgUrl),
      );
      // Addresses are added after paging, so only for the entries of this page.
      return pageOf(found, pageInput).map((nft) => withAddresses(nft, call));
    },

    nftOwnership({ sn }, call) {
      const nft = nftOf(member(call), sn);
      // The inner nft gets an id made of collection and token, while the outer id stays that of
      // the entry.
      return {
        ...nft,
        nft: withAddresses({ ...nft, id: `${nft.collection.id}-${nft.tokenId}` }, call),
        collection: withAddresses(nft.collection, call),
      };
    },

    nftOwnershipsCollections({ network, hide }, call) {
      // Unlike in nftOwnerships, leaving out hide counts visible and hidden NFTs together.
      const nfts = nftsOf(member(call)).filter((nft) => hide === undefined || nft.hide === hide);
      return Object.values(COLLECTIONS as Record<string, Collection>)
        .filter((collection) => !network || collection.network === network)
        .map((collection) => ({
          ...withAddresses(collection, call),
          count: nfts.filter((nft) => nft.collection.id === collection.id).length,
        }))
        .filter(({ count }) => count > 0);
    },
  },

  Mutation: {
    hideNftOwnership({ sn, hide }, call) {
      const nft = nftOf(member(call), sn);
      // Writes to the kept entry itself, so later queries see the change. Its place in the list
      // stays the same.
      return Object.assign(nft, { hide, updatedAt: Date.now() });
    },
    refreshNft({ collectionId }, call) {
      // Owning one NFT of the collection, even a hidden one, is enough. Nothing is changed.
      const isOwned = nftsOf(member(call)).some(({ collection }) => collection.id === collectionId);
      if (!isOwned) throw new Refusal(404, 'There is no such collection.', '查無此系列。');
      return true;
    },
    updateNftAvatar({ ownershipId }, call) {
      // If nftOf refuses the id, nothing is assigned and the earlier picture stays.
      avatars(member(call)).id = nftOf(member(call), ownershipId).id;
      return true;
    },
    removeNftAvatar(_, call) {
      delete avatars(member(call)).id;
      return true;
    },
  },

  SimpleUser: {
    avatarUrl(_, call) {
      const nft = avatarOf(member(call));
      // Both a missing picture and an NFT without an image give an empty string, whereas
      // avatarNftSn gives null when there is no picture.
      return (nft && withAddresses(nft, call).imgUrl) ?? '';
    },
    avatarNftSn: (_, call) => avatarOf(member(call))?.id ?? null,
    hasNft: (_, call) => nftsOf(member(call)).length > 0,
  },

  set: { nft: arrive },
  buttons: {
    'An NFT arrives': { nft: 'heron' },
    'A drawing with a script arrives': { nft: 'trap' },
    'A drawing without an end arrives': { nft: 'endless' },
  },
};
