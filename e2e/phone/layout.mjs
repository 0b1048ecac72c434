import Yoga from 'yoga-layout';
import { isInput, isScroller, isWindow, textOf } from './native/views.mjs';

/** As Yoga names its values: "flex-start" is ALIGN_FLEX_START. */
const named = (group, set) => (node, value) =>
  node[set](Yoga[`${group}_${value.toUpperCase().replace('-', '_')}`]);

/** The styles that Yoga calls otherwise; all others have a setter of their name. */
const setters = {
  alignContent: named('ALIGN', 'setAlignContent'),
  alignItems: named('ALIGN', 'setAlignItems'),
  alignSelf: named('ALIGN', 'setAlignSelf'),
  borderWidth: (node, value) => node.setBorder(Yoga.EDGE_ALL, value),
  display: named('DISPLAY', 'setDisplay'),
  flexDirection: named('FLEX_DIRECTION', 'setFlexDirection'),
  flexWrap: (node, value) => node.setFlexWrap(value === 'wrap' ? Yoga.WRAP_WRAP : Yoga.WRAP_NO_WRAP),
  inset: (node, value) => node.setPosition(Yoga.EDGE_ALL, value),
  gap: (node, value) => node.setGap(Yoga.GUTTER_ALL, value),
  justifyContent: named('JUSTIFY', 'setJustifyContent'),
  overflow: named('OVERFLOW', 'setOverflow'),
  position: named('POSITION_TYPE', 'setPositionType'),
};
for (const side of ['All', 'Top', 'Right', 'Bottom', 'Left', 'Horizontal', 'Vertical']) {
  const edge = Yoga[`EDGE_${side.toUpperCase()}`];
  setters[side.toLowerCase()] = (node, value) => node.setPosition(edge, value);
  setters[`margin${side}`.replace('All', '')] = (node, value) => node.setMargin(edge, value);
  setters[`padding${side}`.replace('All', '')] = (node, value) => node.setPadding(edge, value);
}

const setStyle = (node, name, value) => {
  if (!['number', 'string'].includes(typeof value)) return;
  if (setters[name]) setters[name](node, value);
  else node[`set${name[0].toUpperCase()}${name.slice(1)}`]?.(value);
};

/** Letters are about half as wide as high. */
const measureText = (text, { fontSize = 14, lineHeight = fontSize * 1.2, numberOfLines }, room) => {
  const width = text.length * fontSize * 0.5;
  const lines = Math.min(Math.ceil(width / (room || width)) || 1, numberOfLines || Infinity);
  return { width: Math.min(width, room || width), height: lines * lineHeight };
};

const build = (view, screen) => {
  const node = Yoga.Node.create();
  const style = { ...view.props, ...view.family.direct };
  if (isScroller(view)) node.setOverflow(Yoga.OVERFLOW_SCROLL);
  if (view.name === 'RNCSafeAreaView') node.setPadding(Yoga.EDGE_VERTICAL, screen.insets.top);
  for (const [name, value] of Object.entries(style)) setStyle(node, name, value);
  if (isWindow(view)) {
    node.setWidth(screen.width);
    node.setHeight(screen.height);
  }
  if (view.name === 'RCTText' || isInput(view)) {
    node.setMeasureFunc((room) => measureText(textOf(view), style, room));
  } else view.children.forEach((child, index) => void node.insertChild(build(child, screen), index));
  view.family.node = node;
  return node;
};

const readFrames = ({ family, children }) => {
  const { left, top, width, height } = family.node.getComputedLayout();
  family.frame = [left, top, width, height];
  if (family.node.getChildCount()) children.forEach(readFrames);
};

/** Gives every view its frame, as a phone with this screen would. */
export const layOut = (views, screen) => {
  const window = Yoga.Node.create();
  views.forEach((view, index) => void window.insertChild(build(view, screen), index));
  window.calculateLayout(screen.width, screen.height);
  views.forEach(readFrames);
  window.freeRecursive();
};
