import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useId, type ReactNode } from 'react';
import { singleton } from './singleton';

export type SheetProps = {
  isOpen: boolean;
  onClose: () => void;
  title?: string;
  /** The content is a list, which scrolls by itself. Everything else scrolls when it is taller than the sheet may be. */
  isList?: boolean;
  children?: ReactNode;
};

type PlacedSheet = SheetProps & { id: string };

/** The open sheets and those that are just sliding away, each above the one before it. */
export const sheets = singleton<PlacedSheet[]>([]);

function place(placed: PlacedSheet[], sheet: PlacedSheet) {
  if (!placed.some(({ id }) => id === sheet.id)) return sheet.isOpen ? [...placed, sheet] : placed;
  // While it slides away it keeps the content that it had: its owner may have emptied it already.
  return placed.map((other) =>
    other.id !== sheet.id ? other : sheet.isOpen ? sheet : { ...other, isOpen: false },
  );
}

/**
 * Its content is drawn by the `SheetHost`, outside of the screen: it can't read the screen's contexts. It closes when
 * another screen takes the place of its own, such as a receipt that opens by itself.
 */
export function Sheet(props: SheetProps) {
  const id = useId();
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(() => {
    if (props.isOpen) props.onClose();
  });
  useEffect(() => navigation?.addListener('blur', () => leave()), [navigation]);
  useEffect(() => sheets.update((placed) => place(placed, { ...props, id })));
  useEffect(
    () => () => sheets.update((placed) => place(placed, { id, isOpen: false, onClose: () => {} })),
    [id],
  );
  return null;
}
