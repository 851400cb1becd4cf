/*
 * Maps an icon's name to the source that holds its drawing and to its default box. SvgIcon looks
 * the name up here and hands the place to Figure, which can keep the room free before the drawing
 * has come. The glyphs are imported as values, but rows and pictures as types only, so their data
 * waits for the import() calls below.
 */
import type { Artwork } from './artwork';
import type { Box } from './Figure';
import { glyphs } from './glyphs';
import { atHand, onDemand, type Source } from './onDemand';
import type { pictures } from './pictures';
import type { rows } from './rows';

/**
 * Taken from the keys of the tables at compile time, without loading them.
 */
export type IconName = keyof typeof glyphs | keyof typeof rows | keyof typeof pictures;

type Place = { source: Source<Record<string, Artwork>>; box: Box };

const atOnce = atHand<Record<string, Artwork>>(glyphs);
/**
 * One source serves all icons of the table, so they share its load and its retries.
 */
const rowSource = onDemand<Record<string, Artwork>>(async () => (await import('./rows')).rows);
/**
 * Exported so that figures.tsx waits on this same source and does not load the table through a
 * second one.
 */
export const pictureSource = onDemand(async () => (await import('./pictures')).pictures);

/**
 * The names are plain strings, which the compiler does not compare with the tables. They are split
 * at blanks, so a blank at either end would register an empty name, and a name in two rows takes
 * the later one. The form of the box matters: icon-redeem with 100 follows the caller's size,
 * icon-unlock-pin with [80, 80] does not.
 */
const places: [Place['source'], Box, string][] = [
  [
    atOnce,
    24,
    `nav-market nav-wallet nav-lending nav-nft nav-account pref-notification icon-add-notification icon-search
    icon-edit icon-arrow-left icon-showpw icon-hidepw icon-top ion-ios-close ion-ios-close-circle ion-ios-checkmark
    ios-help-circle-outline`,
  ],
  [
    atOnce,
    50,
    `icon-evil-chevron-left icon-evil-close icon-evil-question icon-evil-refresh icon-evil-share-apple`,
  ],
  [atOnce, 16, 'back'],
  [
    rowSource,
    32,
    `language pref-line pref-facebook pref-youtube pref-telegram pref-blog pref-feedback pref-about pref-touchid
    pref-passcode pref-password pref-2fa pref-invoice pref-faq pref-cs-phone pref-cs-mail pref-rewards-mail
    pref-rewards-sms pref-funds-mail pref-funds-sms pref-contact-location pref-contact-phone pref-contact-mail
    pref-contact-us pref-online-chat pref-auto-logout pref-api pref-fees payment-methods icon-ticket`,
  ],
  [rowSource, 30, 'pref-otc icon-overflow'],
  [
    rowSource,
    24,
    `icon-info icon-information icon-alert icon-pw-mgr icon-keypad-delete icon-qrcode icon-roi icon-arrow-in-circle
    share icon-tag-crown icon-tag-diamond icon-tag-rocket icon-tag-piggie icon-tag-fire icon-tag-clock
    icon-tag-calendar`,
  ],
  [rowSource, 20, 'add icon-pie-chart'],
  [rowSource, 16, 'exchange'],
  [rowSource, 12, 'icon-launch'],
  [rowSource, [24, 20], 'icon-line-chart icon-market-trend'],
  [rowSource, [20, 24.67], 'icon-timer'],
  [rowSource, [14, 16], 'copy'],
  [
    pictureSource,
    40,
    `icon-payment-bank icon-payment-hilife icon-payment-711 icon-payment-fiat-balance`,
  ],
  [pictureSource, 36, 'line-bank line-app'],
  [pictureSource, 32, 'union-bank'],
  [pictureSource, 25, 'cross-in-circle'],
  [pictureSource, 20, 'checked'],
  [pictureSource, 100, 'icon-redeem icon-redeem-successed'],
  [pictureSource, [80, 80], 'icon-unlock-pin'],
  [pictureSource, [72, 90], 'icon-unlock-touchid'],
  [pictureSource, [117, 113], 'icon-unstake'],
  [pictureSource, [207, 167], 'selfie'],
  [pictureSource, [208, 169], 'selfie-with-paper'],
];

/** Where each icon's drawing is, and the box that it has unless its caller gives another. */
export const registry = new Map<string, Place>(
  places.flatMap(([source, box, names]) =>
    names.split(/\s+/).map((name) => [name, { source, box }] as const),
  ),
);

/**
 * In the order of places, and known without loading any drawing.
 */
export const ICON_NAMES = [...registry.keys()];
