const FOCUSABLE = 'button, a[href], input, textarea, select, [tabindex="0"]';

/** The open modals of the page. */
const open = new Set<HTMLElement>();

/** Where the focus was last, in each modal and in the page outside of them. */
const places = new WeakMap<HTMLElement, HTMLElement>();

/** Those scrolled since the last press: a message that comes by itself takes nobody back to where they were before. */
const scrolled = new WeakSet<HTMLElement>();

const isOver = (a: HTMLElement, b: HTMLElement) =>
  Boolean(b.compareDocumentPosition(a) & Node.DOCUMENT_POSITION_FOLLOWING);

/** What is later in the document is drawn over the rest, whichever was opened first. */
export const isOnTop = (modal: HTMLElement) =>
  [...open].every((other) => other === modal || isOver(modal, other));

const layerOf = (element: Element) => element.closest<HTMLElement>('[aria-modal]') ?? document.body;

const beginningOf = (modal: HTMLElement) =>
  modal.querySelector<HTMLElement>('[aria-checked=true]') ?? modal;

const isGone = (place?: HTMLElement) => place?.isConnected === false;

/**
 * Puts the focus back to where it was in what is uppermost now, unless something there has it already. A place that is
 * disabled, as a button is while its work is under way, gets it as soon as it can be used; one that is gone, as after a
 * step of a sheet, leaves it to the sheet.
 */
function restoreFocus() {
  const layer = [...open].find(isOnTop) ?? document.body;
  const { activeElement } = document;
  const isLost = !activeElement || activeElement === document.body;
  const known = places.get(layer);
  const place = open.has(layer) && isGone(known) ? beginningOf(layer) : known;
  if (!place || (!isLost && layerOf(activeElement) === layer)) return;
  awaitUse(place);
  place.focus({ preventScroll: scrolled.has(layer) });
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
document.addEventListener('pointerdown', ({ target }) => {
  const layer = layerOf(target as HTMLElement);
  scrolled.delete(layer);
  remember((target as HTMLElement).closest(FOCUSABLE), layer);
});

// A finger that begins to scroll cancels its press.
for (const sign of ['wheel', 'pointercancel']) {
  const note = ({ target }: Event) => scrolled.add(layerOf(target as HTMLElement));
  document.addEventListener(sign, note, { passive: true });
}

// These keys scroll, too, unless a field takes them, or a row of tabs, which then prevents the default.
document.addEventListener('keydown', ({ target, key, defaultPrevented }) => {
  const isTaken = defaultPrevented || (target as HTMLElement).matches('input, textarea, select');
  if (isTaken || !/^(Page|Arrow|Home|End| $)/.test(key)) return;
  scrolled.add(layerOf(target as HTMLElement));
});

export function openModal(modal: HTMLElement, firstFocus?: HTMLElement | null) {
  open.add(modal);
  if (isOnTop(modal) && !modal.contains(document.activeElement)) {
    (firstFocus ?? beginningOf(modal)).focus();
  }
  const steps = new MutationObserver(() => isGone(places.get(modal)) && restoreFocus());
  steps.observe(modal, { childList: true, subtree: true });
  return () => {
    steps.disconnect();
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
