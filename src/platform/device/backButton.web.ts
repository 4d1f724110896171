declare global {
  interface Window {
    /** Journeys and the console press the phone's button by this. */
    __pressBack?: () => void;
  }
}

type Handler = () => boolean;
const handlers: Handler[] = [];
const modals: Handler[] = [];

function listen(group: Handler[], handler: Handler): () => void {
  group.push(handler);
  return () => {
    if (group.includes(handler)) group.splice(group.indexOf(handler), 1);
  };
}

export const onHardwareBack = (handler: Handler): (() => void) => listen(handlers, handler);

/** An open modal is asked before all screens, whenever they began to listen. Phones do this by themselves. */
export const onModalBack = (handler: Handler): (() => void) => listen(modals, handler);

const press = (): boolean => [...handlers, ...modals].reverse().some((handler) => handler());
window.__pressBack = () => void press();

/**
 * The browser's own Back is the same button: it leaves an entry that the first click has added to the tab's history,
 * and the shop returns to it. Browsers pass over what a page adds without a click. There are several, or whoever
 * presses quickly would leave the shop; each knows how many lie between it and the page's own.
 */
const entries = 5;
const entriesBefore = (): number => Number(history.state) || 0;
let place = entriesBefore();
let isLeaving = false;

function addEntries(): void {
  if (handlers.length > 0) while (place < entries) history.pushState(++place, '');
}
window.addEventListener('click', addEntries, true);
window.addEventListener('keydown', ({ key }) => (key === 'Enter' || key === ' ') && addEntries(), true);
// A click into a frame shows only by this.
window.addEventListener('blur', () => document.activeElement?.tagName === 'IFRAME' && addEntries());

window.addEventListener('popstate', () => {
  const last = place;
  place = entriesBefore();
  if (place >= last) return;
  isLeaving = false;
  if (!press()) exitApp();
  if (!isLeaving) history.go(last - place);
});
// Whoever comes back to the shop may find it as it was, but at another entry.
window.addEventListener('pageshow', () => {
  place = entriesBefore();
});

/** To whatever the tab has shown before. Where that is nothing, the shop stays. */
export function exitApp(): void {
  isLeaving = true;
  history.go(-1 - place);
}
