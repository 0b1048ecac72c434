import type { MouseEvent } from 'react';

const stop = (event: Event) => event.stopPropagation();

/**
 * Takes a press back when the mouse is released beside the row, as buttons do. The gesture of the row catches the
 * mouse until then, so that the browser reports a click wherever that happens.
 */
export const releaseOutside = {
  onMouseDown({ currentTarget }: MouseEvent<HTMLElement>) {
    const { left, right, top, bottom } = currentTarget.getBoundingClientRect();
    function check({ clientX: x, clientY: y }: globalThis.MouseEvent) {
      if (x >= left && x <= right && y >= top && y <= bottom) return;
      document.addEventListener('click', stop, true);
      setTimeout(() => document.removeEventListener('click', stop, true));
    }
    document.addEventListener('mouseup', check, { once: true, capture: true });
  },
};
