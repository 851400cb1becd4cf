import {
  BadgedImage,
  COIN_CODES,
  CryptoIcon,
  GroupHq,
  GroupKestrova,
  GroupQox,
  GroupTolven,
  ICON_NAMES,
  IconCalendar,
  IconCollectPayment,
  IconZuvioScan,
  Kestrova,
  KestrovaQox,
  ProtocolIcon,
  Size,
  StatusFailure,
  StatusNoRecords,
  StatusPending,
  StatusSuccess,
  SvgIcon,
  SvgMaintenance,
  WelcomeIllustration,
} from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import icon from '@/assets/images/icon.png';
import { Named } from '../parts/Named';
import type { Section } from '../parts/section';

const FIGURES = {
  GroupHq,
  GroupKestrova,
  GroupQox,
  GroupTolven,
  IconCalendar,
  IconCollectPayment,
  IconZuvioScan,
  StatusFailure,
  StatusNoRecords,
  StatusPending,
  StatusSuccess,
};

const LARGE_FIGURES = { Kestrova, KestrovaQox, SvgMaintenance, WelcomeIllustration };

/** Drawings too wide to stand side by side. */
const LARGE_ICONS = ['selfie', 'selfie-with-paper'];

const drawn = <Name extends string>(names: readonly Name[], draw: (name: Name) => ReactNode) =>
  Object.fromEntries(names.map((name) => [name, draw(name)]));

/** How the names begin; the first that fits tells the kind. */
const KINDS = ['nav-', 'pref-', 'icon-tag-', 'icon-', 'ion-', ''];

const iconsOf = (kind: string) =>
  ICON_NAMES.filter(
    (name) => !LARGE_ICONS.includes(name) && KINDS.find((start) => name.startsWith(start)) === kind,
  );

export const icons: Section = {
  ...Object.fromEntries(
    KINDS.map((kind) => [
      `SvgIcon, ${kind || 'others'}`,
      () => (
        <Named
          things={drawn(iconsOf(kind), (name) => (
            <SvgIcon name={name} />
          ))}
        />
      ),
    ]),
  ),
  CryptoIcon: () => (
    <Named
      things={drawn(COIN_CODES, (code) => (
        <CryptoIcon name={code} size="XS" />
      ))}
    />
  ),
  'CryptoIcon, by size': () => (
    <Named
      things={drawn(Object.values(Size), (size) => (
        <CryptoIcon name="btc" size={size} />
      ))}
    />
  ),
  ProtocolIcon: () => (
    <Named
      things={drawn(['eth', 'polygon'], (name) => (
        <ProtocolIcon name={name} />
      ))}
    />
  ),
  BadgedImage: () => (
    <BadgedImage
      imageSource={icon}
      imageWidth={92}
      imageHeight={92}
      badgedIconName="cross-in-circle"
    />
  ),
  Figures: () => (
    <Named
      things={Object.fromEntries(
        Object.entries(FIGURES).map(([name, Figure]) => [name, <Figure key={name} />]),
      )}
    />
  ),
  ...Object.fromEntries(LARGE_ICONS.map((name) => [name, () => <SvgIcon name={name} />])),
  ...Object.fromEntries(
    Object.entries(LARGE_FIGURES).map(([name, Figure]) => [
      name,
      () => <Figure color="#ee5457" {...(name === 'WelcomeIllustration' && { width: 320 })} />,
    ]),
  ),
};
