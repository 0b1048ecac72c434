import type { ReactNode } from 'react';
import { Link } from '@/kit/core/Link';

/** Draws the linked words of a message. */
export const linkTo = (onClick: () => void) => (children: ReactNode) => (
  <Link variant="inherit" onClick={onClick}>
    {children}
  </Link>
);
