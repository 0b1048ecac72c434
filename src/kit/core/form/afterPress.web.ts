/**
 * Runs `action` once the press that is under way, if any, has ended. Browsers take the focus from a field when a press
 * begins: an error that shows up then would push the pressed button away, and no click would follow.
 */
export function afterPress(action: () => void): void {
  if (document.querySelector(':active')) document.addEventListener('mouseup', action, { once: true });
  else action();
}
