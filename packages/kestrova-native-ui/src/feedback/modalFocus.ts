const FOCUSABLE = 'button, a[href], input, textarea, select, [tabindex="0"]';

/** The open modals of the page. */
const open = new Set<HTMLElement>();

/** Where the focus was last, in each modal and in the page outside of them. */
const places = new WeakMap<HTMLElement, HTMLElement>();

const isOver = (a: HTMLElement, b: HTMLElement) =>
  Boolean(b.compareDocumentPosition(a) & Node.DOCUMENT_POSITION_FOLLOWING);

/** What is later in the document is drawn over the rest, whichever was opened first. */
export const isOnTop = (modal: HTMLElement) =>
  [...open].every((other) => other === modal || isOver(modal, other));

const layerOf = (element: Element) => element.closest<HTMLElement>('[aria-modal]') ?? document.body;

/**
 * Puts the focus back to where it was in what is uppermost now, unless something there has it already. A place that is
 * disabled, as a button is while its work is under way, gets it as soon as it can be used.
 */
function restoreFocus() {
  const layer = [...open].find(isOnTop) ?? document.body;
  const { activeElement } = document;
  const isLost = !activeElement || activeElement === document.body;
  const place = places.get(layer);
  if (!place || (!isLost && layerOf(activeElement) === layer)) return;
  awaitUse(place);
  place.focus({ preventScroll: true });
}

const enabling = new MutationObserver(restoreFocus);

function awaitUse(place: HTMLElement) {
  enabling.disconnect();
  enabling.observe(place, { attributeFilter: ['disabled'] });
}

function remember(place: HTMLElement | null, layer: HTMLElement) {
  if (!place) return places.delete(layer);
  places.set(layer, place);
  awaitUse(place);
}

document.addEventListener('focusin', ({ target }) =>
  remember(target as HTMLElement, layerOf(target as HTMLElement)),
);

// Safari doesn't give the focus to a button that is clicked.
document.addEventListener('pointerdown', ({ target }) =>
  remember((target as HTMLElement).closest(FOCUSABLE), layerOf(target as HTMLElement)),
);

export function openModal(modal: HTMLElement, firstFocus?: HTMLElement | null) {
  open.add(modal);
  if (isOnTop(modal) && !modal.contains(document.activeElement)) {
    const chosen = modal.querySelector<HTMLElement>('[aria-checked=true]');
    (firstFocus ?? chosen ?? modal).focus();
  }
  return () => {
    open.delete(modal);
    // Often the next one opens at once: a message after the spinner, a question after a question.
    requestAnimationFrame(restoreFocus);
  };
}

export function moveFocus(modal: HTMLElement, step: number) {
  const stops = [...modal.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (stop) => !stop.matches(':disabled, [aria-disabled=true]'),
  );
  const from = stops.indexOf(document.activeElement as HTMLElement);
  stops.at(from < 0 && step < 0 ? -1 : (from + step) % stops.length)?.focus();
}
