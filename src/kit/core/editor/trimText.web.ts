import {
  $getRoot,
  $getSelection,
  $isElementNode,
  $isRangeSelection,
  $isTextNode,
  $setSelection,
  type LexicalNode,
  type RangeSelection,
} from 'lexical';

function $getNodeBefore(node: LexicalNode) {
  let place: LexicalNode | null = node;
  while (place && !place.getPreviousSibling()) place = place.getParent();
  const before = place?.getPreviousSibling();
  return $isElementNode(before) ? (before.getLastDescendant() ?? before) : before;
}

/** Moves the start of the selection back: by up to `count` characters, or over the break before a line. */
function $extendBack({ anchor }: RangeSelection, count: number) {
  const node = anchor.getNode();
  if ($isTextNode(node) && anchor.offset > 0) {
    anchor.set(node.getKey(), Math.max(0, anchor.offset - count), 'text');
    return;
  }
  const child = $isElementNode(node) && anchor.offset > 0 ? node.getChildAtIndex(anchor.offset - 1) : null;
  const before = child ?? $getNodeBefore(node);
  if ($isTextNode(before)) anchor.set(before.getKey(), before.getTextContentSize(), 'text');
  else if ($isElementNode(before)) anchor.set(before.getKey(), before.getChildrenSize(), 'element');
  else if (before) anchor.set(before.getParentOrThrow().getKey(), before.getIndexWithinParent(), 'element');
}

/** Cuts what exceeds `maxLength`: the newest characters, which stand before the caret. */
export function $trimText(maxLength: number) {
  const root = $getRoot();
  const excess = () => root.getTextContentSize() - maxLength;
  const own = $getSelection();
  const selection = $isRangeSelection(own) && own.isCollapsed() ? own : root.selectEnd();
  for (let count = excess(), last = Number.POSITIVE_INFINITY; count > 0 && count < last; count = excess()) {
    last = count;
    $extendBack(selection, count);
    selection.removeText();
  }
  if (!own) $setSelection(null);
}
