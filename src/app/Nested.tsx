import type { ComponentType, ReactNode } from 'react';

type NestedProps = { providers: readonly ComponentType<{ children: ReactNode }>[]; children: ReactNode };

/** Puts each provider into the one before it, the children into the last. */
export function Nested({ providers, children }: NestedProps) {
  let tree = children;
  for (const Provider of [...providers].reverse()) tree = <Provider>{tree}</Provider>;
  return tree;
}
