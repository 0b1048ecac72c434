/** Animations that phones run without the app's script: values, what is computed from them, and views that follow. */
import { answers } from './answers.mjs';
import { emit, later } from './engine.mjs';

const nodes = new Map();
/** By the tag of a view: the nodes that it follows. */
const followed = new Map();

const read = (tag) => {
  const node = nodes.get(tag);
  return compute[node.type](node);
};

const combine = (calculate) => (node) => node.input.map(read).reduce(calculate);

const clamp = (value, least, most) => Math.min(Math.max(value, least), most);

const interpolate = ({ parent, inputRange, outputRange, extrapolateLeft, extrapolateRight }) => {
  const value = read(parent);
  const next = inputRange.findIndex((limit, index) => index > 0 && value <= limit);
  const end = next < 0 ? inputRange.length - 1 : next;
  const [from, to] = [inputRange[end - 1], inputRange[end]];
  const held = clamp(
    value,
    extrapolateLeft === 'extend' ? -Infinity : inputRange[0],
    extrapolateRight === 'extend' ? Infinity : inputRange.at(-1),
  );
  const share = to === from ? 1 : (held - from) / (to - from);
  const [start, finish] = [outputRange[end - 1], outputRange[end]];
  const at = (one, other) => one + share * (other - one);
  if (typeof start === 'number') return at(start, finish);
  // "45deg" and "100%".
  return at(Number.parseFloat(start), Number.parseFloat(finish)) + String(start).replace(/^[-\d.]+/, '');
};

const follow = (node) => {
  const value = read(node.input);
  node.kept = clamp((node.kept ?? value) + value - (node.last ?? value), node.min, node.max);
  node.last = value;
  return node.kept;
};

const readAll = (tags) => Object.fromEntries(Object.entries(tags).map(([name, tag]) => [name, read(tag)]));

const compute = {
  value: ({ value, offset }) => value + offset,
  addition: combine((one, other) => one + other),
  subtraction: combine((one, other) => one - other),
  multiplication: combine((one, other) => one * other),
  division: combine((one, other) => one / other),
  modulus: ({ input, modulus }) => ((read(input) % modulus) + modulus) % modulus,
  diffclamp: follow,
  interpolation: interpolate,
  transform: ({ transforms }) =>
    transforms.map(({ property, nodeTag, value }) => ({ [property]: nodeTag ? read(nodeTag) : value })),
  style: ({ style }) => readAll(style),
  props: ({ props }) => {
    const { style, ...rest } = readAll(props);
    return { ...rest, ...style };
  },
  color: () => undefined,
  object: () => undefined,
};

/** The styles that a view has from animations. */
export const animatedProps = (viewTag) =>
  Object.assign({}, ...[...(followed.get(viewTag) ?? [])].map((tag) => nodes.has(tag) && read(tag)));

const listened = new Set();

const setValue = (tag, value) => {
  const node = nodes.get(tag);
  if (!node) return;
  node.value = value;
  if (listened.has(tag)) emit('onAnimatedValueUpdate', { tag, value, offset: node.offset });
};

/** Animations arrive at once; those that go round and round never do. */
const animate = (_id, tag, { type, toValue, velocity, deceleration, iterations }, done) => {
  if (iterations === -1) return;
  const node = nodes.get(tag);
  setValue(tag, type === 'decay' ? node.value + velocity / (1 - deceleration) : toValue);
  later(done, 0, { finished: true, value: node.value, offset: node.offset });
};

const eventValues = new Map();
const keyOf = (viewTag, eventName) => `${viewTag} ${eventName.replace(/^(on|top)/, '')}`;

/** A view's event can set a value without the app's script, as a list's scrolling does. */
export const tellAnimated = (viewTag, eventName, event) => {
  for (const { nativeEventPath, animatedValueTag } of eventValues.get(keyOf(viewTag, eventName)) ?? []) {
    setValue(
      animatedValueTag,
      nativeEventPath.reduce((value, name) => value?.[name], event),
    );
  }
};

export const animated = answers(
  {
    createAnimatedNode: (tag, config) => void nodes.set(tag, { ...config }),
    updateAnimatedNodeConfig: (tag, config) => void Object.assign(nodes.get(tag), config),
    dropAnimatedNode: (tag) => void nodes.delete(tag),
    connectAnimatedNodes: (parent, child) => {
      const node = nodes.get(child);
      if (node?.type === 'interpolation') node.parent = parent;
    },
    connectAnimatedNodeToView: (tag, viewTag) => {
      followed.set(viewTag, (followed.get(viewTag) ?? new Set()).add(tag));
    },
    disconnectAnimatedNodeFromView: (tag, viewTag) => void followed.get(viewTag)?.delete(tag),
    startAnimatingNode: animate,
    setAnimatedNodeValue: setValue,
    setAnimatedNodeOffset: (tag, offset) => void Object.assign(nodes.get(tag), { offset }),
    flattenAnimatedNodeOffset: (tag) => {
      const node = nodes.get(tag);
      Object.assign(node, { value: node.value + node.offset, offset: 0 });
    },
    extractAnimatedNodeOffset: (tag) => {
      const node = nodes.get(tag);
      Object.assign(node, { value: 0, offset: node.value + node.offset });
    },
    getValue: (tag, tell) => later(tell, 0, read(tag)),
    startListeningToAnimatedNodeValue: (tag) => void listened.add(tag),
    stopListeningToAnimatedNodeValue: (tag) => void listened.delete(tag),
    addAnimatedEventToView: (viewTag, eventName, mapping) => {
      const key = keyOf(viewTag, eventName);
      eventValues.set(key, [...(eventValues.get(key) ?? []), mapping]);
    },
    removeAnimatedEventFromView: (viewTag, eventName, tag) => {
      const key = keyOf(viewTag, eventName);
      eventValues.set(
        key,
        (eventValues.get(key) ?? []).filter(({ animatedValueTag }) => animatedValueTag !== tag),
      );
    },
    queueAndExecuteBatchedOperations: undefined,
    connectAnimatedNodeToShadowNodeFamily: undefined,
  },
  () => {},
);
