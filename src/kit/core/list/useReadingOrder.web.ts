import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const REST = 200;

/**
 * Rows are recycled: the element of one that has left shows the next, but keeps its place among its siblings, by
 * which keyboards and screen readers go. Whenever the list rests, its elements are put in the order that one sees.
 */
export function useReadingOrder(data: unknown) {
  const list = useRef<HTMLElement>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const sortAtRest = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => list.current && sortRows(list.current), REST);
  };
  const sortNewData = useEffectEvent(sortAtRest);
  useEffect(() => {
    sortNewData();
    return () => clearTimeout(timer.current);
  }, [data]);

  return ({ nativeEvent }: LayoutChangeEvent) => {
    const element = 'target' in nativeEvent && nativeEvent.target;
    if (!(element instanceof HTMLElement) || element === list.current) return;
    list.current = element;
    element.addEventListener('scroll', sortAtRest, { capture: true, passive: true });
  };
}

function sortRows(list: HTMLElement) {
  const parent = [...list.querySelectorAll('div')].find(holdsRows);
  if (!parent) return;
  const rows = getChildren(parent);
  const sorted = rows.toSorted((a, b) => a.offsetTop - b.offsetTop);
  if (sorted.every((row, index) => row === rows[index])) return;
  // An element that is moved loses the focus, so the others are put around it.
  const focused = sorted.findIndex((row) => row.contains(document.activeElement));
  sorted[focused]?.before(...sorted.slice(0, focused));
  parent.append(...sorted.slice(focused + 1));
}

const getChildren = ({ children }: Element) => [...children].filter((child) => child instanceof HTMLElement);

/** Rows of a list are the only elements that are all placed by their distance from the top. */
function holdsRows(element: Element) {
  const children = getChildren(element);
  return children.length > 1 && children.every(({ style }) => style.position === 'absolute' && style.top);
}
