import type { ViewInstance } from 'react-native';

const observers = new WeakMap<Element, (share: number) => void>();
let observer: IntersectionObserver | undefined;

const steps = Array.from({ length: 21 }, (_, step) => step / 20);

const sharedObserver = () => {
  observer ??= new IntersectionObserver(
    (entries) => {
      for (const { target, intersectionRatio } of entries) observers.get(target)?.(intersectionRatio);
    },
    { threshold: steps },
  );
  return observer;
};

/** The browser watches by itself; in it a view's reference is the element. */
export function observeShare(view: ViewInstance, onChange: (share: number) => void): () => void {
  const element: unknown = view;
  if (!(element instanceof Element)) return () => undefined;
  observers.set(element, onChange);
  sharedObserver().observe(element);
  return () => sharedObserver().unobserve(element);
}
