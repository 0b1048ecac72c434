/** Where views are. */
import { animatedProps } from './animated.mjs';
import { isWindow } from './views.mjs';

/** Its styles as they are now, moved by whatever animates it. */
export const styleOf = (view) => ({ ...view.props, ...view.family.direct, ...animatedProps(view.tag) });

const toPoints = (value, whole) =>
  typeof value === 'string' ? (Number.parseFloat(value) / 100) * whole : (value ?? 0);

/** How far a view is moved off its place. */
const shiftOf = (view) => {
  const { transform } = styleOf(view);
  const [, , width, height] = view.family.frame;
  const steps = Array.isArray(transform) ? transform : [];
  const add = (name, whole) => steps.reduce((sum, step) => sum + toPoints(step[name], whole), 0);
  return [add('translateX', width), add('translateY', height)];
};

/** Its place in its parent, as far as that is scrolled. */
export const placeInParent = (view) => {
  const { frame, parent } = view.family;
  if (isWindow(view)) return [0, 0, frame[2], frame[3]];
  const [scrolledX, scrolledY] = parent?.family.scrolled ?? [0, 0];
  const [right, down] = shiftOf(view);
  return [frame[0] + right - scrolledX, frame[1] + down - scrolledY, frame[2], frame[3]];
};

/** Its place on the screen. */
export const placeOf = (view) => {
  const [left, top, width, height] = placeInParent(view);
  const { parent } = view.family;
  if (!parent || isWindow(view)) return [left, top, width, height];
  const [parentLeft, parentTop] = placeOf(parent);
  return [parentLeft + left, parentTop + top, width, height];
};
