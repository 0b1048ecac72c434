import type { BadgeAmount } from './badge';

/** The mark on each tab, by route name. */
export function useGetBadgeAmount() {
  return {
    getBadgeAmount: (_tab: string): BadgeAmount | undefined => undefined,
  };
}
