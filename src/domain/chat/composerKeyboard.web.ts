import type { MouseEvent } from 'react';
import type { ComposerKeys } from './composerKeyboard';

/** Safari ends the composition before it reports the key that did so; the old key code still tells. */
const COMPOSING = 229;

const isComposing = (event: KeyboardEvent) => event.isComposing || event.keyCode === COMPOSING;

/** Enter sends; Shift+Enter, and Enter while an input method composes a word, work as in any text. */
export const sendOnEnter = (send: () => void): ComposerKeys => ({
  enterKeyHint: 'send',
  onKeyPress: (event) => {
    const { nativeEvent } = event;
    if (!(nativeEvent instanceof KeyboardEvent)) return;
    if (nativeEvent.key !== 'Enter' || nativeEvent.shiftKey || isComposing(nativeEvent)) return;
    event.preventDefault();
    send();
  },
});

/** Browsers take the focus from the field before they report a press on a button. */
export const keepFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
