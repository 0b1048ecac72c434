import type { LDInputProps } from './LDInput';
import type { TextColor } from './theme/textColors';

/** The colour of a field's line and icons. */
export function getTint(
  { focusState, error }: Pick<LDInputProps, 'focusState' | 'error'>,
  isFocused: boolean,
): TextColor {
  const state = focusState ?? (error ? 'error' : isFocused && 'focused');
  if (state === 'error') return 'error';
  return state === 'focused' ? 'link' : 'secondary';
}
