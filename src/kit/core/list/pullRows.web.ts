import { hasMouse } from '@/platform/screen/pointer';

/** Pixels that a press may move before it pulls the row. */
const SLACK = 5;
/** What is held for so many milliseconds is dragged itself, as photos are when they are put in order. */
const HOLD = 250;

/** The row that scrolls sideways round an element. Pages that snap into place have arrows. */
function findRow(element: Element | null): Element | undefined {
  if (!element || element.matches('input, textarea, [contenteditable]')) return undefined;
  const { overflowX, scrollSnapType } = getComputedStyle(element);
  const isRow = /auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth;
  if (!isRow) return findRow(element.parentElement);
  return scrollSnapType.startsWith('x') ? undefined : element;
}

/** A press that has pulled a row presses nothing. */
function dropClick() {
  const drop = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  document.addEventListener('click', drop, true);
  setTimeout(() => document.removeEventListener('click', drop, true));
}

/** Lets a mouse pull the rows that a finger would swipe. */
export function pullRows(): () => void {
  if (!hasMouse) return () => undefined;
  const listening = new AbortController();
  const { signal } = listening;
  let pull: { row: Element; from: number; x: number; since: number; isMoving: boolean } | undefined;

  const begin = ({ pointerType, button, target, clientX: x, timeStamp: since }: PointerEvent) => {
    const row = pointerType === 'mouse' && button === 0 ? findRow(target as Element) : undefined;
    pull = row && { row, from: row.scrollLeft, x, since, isMoving: false };
  };
  const move = ({ clientX, timeStamp }: PointerEvent) => {
    if (!pull) return;
    const way = clientX - pull.x;
    if (!pull.isMoving && Math.abs(way) < SLACK) return;
    if (!pull.isMoving && timeStamp - pull.since > HOLD) pull = undefined;
    else {
      pull.isMoving = true;
      pull.row.scrollLeft = pull.from - way;
    }
  };
  const end = () => {
    if (pull?.isMoving) dropClick();
    pull = undefined;
  };
  document.addEventListener('pointerdown', begin, { signal });
  document.addEventListener('pointermove', move, { signal });
  document.addEventListener('pointerup', end, { signal });
  document.addEventListener('pointercancel', end, { signal });
  // Pages beside each other would be swiped along.
  const keepPage = (event: Event) => pull?.isMoving && event.stopPropagation();
  document.addEventListener('mousemove', keepPage, { capture: true, signal });
  // The browser would carry the row's pictures and links away.
  document.addEventListener('dragstart', (event) => pull && event.preventDefault(), { signal });
  return () => listening.abort();
}
