import type { ReactNode } from 'react';

/** The plain text of a label, when it is one. */
export const extractStringFromChildren = (children: ReactNode): string | undefined => {
  if (typeof children === 'string' || typeof children === 'number') return String(children);
  if (!Array.isArray(children)) return undefined;
  const parts = children.map(extractStringFromChildren);
  return parts.every((part) => part !== undefined) ? parts.join('') : undefined;
};
