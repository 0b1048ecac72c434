/** Gestures that the app has asked to be told of, on the thread that draws the screen or on its own. */
import { answers } from './answers.mjs';
import { emit } from './engine.mjs';

const { host } = globalThis;

const handlers = new Map();

export const gestureModule = answers({
  installUIRuntimeBindings: () => true,
  createGestureHandler: (kind, tag, config) => void handlers.set(tag, { kind, tag, config }),
  setGestureHandlerConfig: (tag, config) => void Object.assign(handlers.get(tag) ?? {}, { config }),
  attachGestureHandler: (tag, viewTag, thread) =>
    void Object.assign(handlers.get(tag) ?? {}, { viewTag, thread }),
  dropGestureHandler: (tag) => void handlers.delete(tag),
});

const states = { none: 0, began: 2, active: 4, end: 5 };
const WORKLET = 1;

const tell = ({ tag, viewTag, thread }, event) => {
  const type = event.oldState === undefined ? 'GestureHandlerEvent' : 'GestureHandlerStateChange';
  const payload = { handlerTag: tag, target: viewTag, numberOfPointers: 1, pointerInside: true, ...event };
  if (thread === WORKLET) host.app.tellWorklets(viewTag, `top${type}`, payload);
  else emit(`on${type}`, payload);
};

/** The innermost gesture of this kind on the way from the touched view outwards. */
const findGesture = (kind, path) => {
  const meant = [...handlers.values()].filter(
    ({ config, ...one }) => one.kind === kind && config.enabled !== false,
  );
  return path.map(({ tag }) => meant.find(({ viewTag }) => viewTag === tag)).find(Boolean);
};

const asEvent = ([x, y], translationX = 0, translationY = 0) => ({
  ...{ x, y, absoluteX: x + translationX, absoluteY: y + translationY },
  ...{ translationX, translationY, velocityX: translationX * 5, velocityY: translationY * 5 },
});

/** Answers whether there was somebody to hear it. */
export const drag = (path, point, [right, down]) => {
  const gesture = findGesture('PanGestureHandler', path);
  if (!gesture) return false;
  tell(gesture, { ...asEvent(point), state: states.began, oldState: states.none });
  tell(gesture, { ...asEvent(point), state: states.active, oldState: states.began });
  for (const share of [0.25, 0.5, 0.75, 1]) {
    tell(gesture, { ...asEvent(point, right * share, down * share), state: states.active });
  }
  tell(gesture, { ...asEvent(point, right, down), state: states.end, oldState: states.active });
  return true;
};

export const tapGesture = (path, point) => {
  const gesture = findGesture('TapGestureHandler', path);
  if (!gesture || gesture.config.numberOfTaps > 1) return;
  tell(gesture, { ...asEvent(point), state: states.began, oldState: states.none });
  tell(gesture, { ...asEvent(point), state: states.active, oldState: states.began });
  tell(gesture, { ...asEvent(point), state: states.end, oldState: states.active });
};
