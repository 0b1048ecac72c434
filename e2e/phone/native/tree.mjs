/** Where views stand in the tree: React Native leads events along it, from parent to parent. */
import { isDrawn, measuring, place } from './fabric.mjs';
import { shadow } from './views.mjs';

/** By its tag: the view that holds all of a window. */
const tops = new Map();

const parentOf = ({ family }) => family.parent ?? tops.get(family.root);

const holds = (view, other) => !!other && (other.family === view.family || holds(view, parentOf(other)));

/** As the web numbers them. */
const positions = { elsewhere: 1, around: 10, within: 20 };

export const tree = {
  ...measuring,
  getBoundingClientRect: ({ [shadow]: view }) => (isDrawn(view) ? place(view) : [0, 0, 0, 0]),
  linkRootNode: (tag, handle) => {
    const top = { tag, handle, family: {} };
    tops.set(tag, top);
    return { [shadow]: top };
  },
  /** The tag of a window stands for its document, which has no parent. */
  getParentNode: ({ [shadow]: view }) => {
    if (view && tops.get(view.tag) === view) return view.tag;
    return view && isDrawn(view) ? parentOf(view)?.handle : undefined;
  },
  compareDocumentPosition: ({ [shadow]: view }, { [shadow]: other }) => {
    if (holds(view, other)) return positions.within;
    return holds(other, view) ? positions.around : positions.elsewhere;
  },
};
