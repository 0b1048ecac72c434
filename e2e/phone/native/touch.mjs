/** What a finger meets. */
import { placeInParent, styleOf } from './places.mjs';
import { isHidden, isScroller, isWindow } from './views.mjs';

const isInside = ([left, top, width, height], [x, y]) =>
  x >= left && x < left + width && y >= top && y < top + height;

const inOrder = (children) =>
  [...children].sort((one, other) => (one.props.zIndex ?? 0) - (other.props.zIndex ?? 0));

/** The topmost view at this point of its parent that takes touches. */
const hit = (view, [x, y]) => {
  const { pointerEvents = 'auto', opacity, overflow } = styleOf(view);
  if (pointerEvents === 'none' || opacity === 0 || isHidden(view)) return undefined;
  const place = placeInParent(view);
  const isMet = isInside(place, [x, y]);
  if (!isMet && (overflow === 'hidden' || isScroller(view))) return undefined;
  if (pointerEvents !== 'box-only') {
    const point = [x - place[0], y - place[1]];
    const child = inOrder(view.children)
      .reverse()
      .reduce((found, one) => found ?? (isWindow(one) ? undefined : hit(one, point)), undefined);
    if (child) return child;
  }
  return isMet && pointerEvents !== 'box-none' ? view : undefined;
};

/** Dialogs have a window each, the latest on top. */
export const findTouched = (views, point) => {
  const windows = views.filter((view) => isWindow(view) && !isHidden(view)).reverse();
  for (const root of [...windows, ...views.filter((view) => !view.family.parent).reverse()]) {
    const found = hit(root, point);
    if (found) return found;
  }
  return undefined;
};
