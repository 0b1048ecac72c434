import type { BackPressHandler } from './back';

let handlers: readonly BackPressHandler[] = [];

/** Presses the back key; answers whether someone dealt with it. */
export const pressBack = (): boolean => handlers.toReversed().some((handler) => handler());

// The Escape key is heard on the window, so that an open dialog or menu can take it first.
globalThis.addEventListener?.('keydown', (event) => {
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing) pressBack();
});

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
