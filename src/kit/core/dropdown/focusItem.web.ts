/** Moves the focus by one item, round both ends; without a step, to the first. */
export function focusItem(list: unknown, step?: 1 | -1): void {
  if (!(list instanceof HTMLElement)) return;
  const items = [...list.querySelectorAll<HTMLElement>('[role=menuitem]')];
  const current = items.findIndex((item) => item.matches(':focus'));
  items.at(step ? (current + step) % items.length : 0)?.focus();
}
