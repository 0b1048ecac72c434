import type { BackPressHandler } from './back';

let handlers: readonly BackPressHandler[] = [];

/** Presses the back key; answers whether someone dealt with it. */
export const pressBack = (): boolean => handlers.toReversed().some((handler) => handler());

// On the window, so that an open dialog or menu inside the page can take the key first.
globalThis.addEventListener?.('keydown', (event) => {
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing) pressBack();
});

export const back = {
  addHandler: (handler: BackPressHandler): (() => void) => {
    // Of its own, as the same function may be added twice.
    const entry: BackPressHandler = () => handler();
    handlers = [...handlers, entry];
    return () => {
      handlers = handlers.filter((other) => other !== entry);
    };
  },
};
