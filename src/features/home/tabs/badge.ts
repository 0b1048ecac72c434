import type { BadgeProps } from '@/kit/core/Badge';

/** Badge without a number: there is something new. */
export const DOT = -1;

/** A count, or `DOT`. */
export type BadgeAmount = number;

const MOST = 99;

export function getBadgeProps(amount: BadgeAmount): Omit<BadgeProps, 'children'> {
  if (amount === DOT) return { variant: 'dot' };
  return {
    variant: 'count',
    badgeContent: amount > MOST ? `${MOST}+` : amount,
    // The number grows to the right of the icon, not over it.
    offsetX: -10,
    offsetY: -4,
  };
}
