import type { BackPressHandler } from './back';

let handlers: readonly BackPressHandler[] = [];

/** Presses the back key; answers whether someone dealt with it. */
export const pressBack = (): boolean => handlers.toReversed().some((handler) => handler());

/**
 * Escape is the back key. It is heard on its way down the page, as text fields let no key out again, and answered when
 * everything else has heard it: who takes it for themselves prevents its default. Nothing else may listen for it to close
 * a layer, not even to its being let go: what one press has opened would close at once.
 */
globalThis.addEventListener?.(
  'keydown',
  (event) => {
    if (event.key !== 'Escape' || event.isComposing) return;
    setTimeout(() => {
      if (!event.defaultPrevented) pressBack();
    });
  },
  { capture: true },
);

export const back = {
  addHandler: (handler: BackPressHandler): (() => void) => {
    // Each entry is a function of its own, as the same handler may be added twice.
    const entry: BackPressHandler = () => handler();
    handlers = [...handlers, entry];
    return () => {
      handlers = handlers.filter((other) => other !== entry);
    };
  },
};
