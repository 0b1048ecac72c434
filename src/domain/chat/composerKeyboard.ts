import type { TextInputProps } from 'react-native';

export type ComposerKeys = Pick<TextInputProps, 'enterKeyHint' | 'onKeyPress'>;

/** Return key on a phone: it begins a new line, and a press on a button leaves the focus in the field. */
export const sendOnEnter = (_send: () => void): ComposerKeys => ({});
export const keepFocus = {};
