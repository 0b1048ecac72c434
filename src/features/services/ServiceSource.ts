import type { ValueOf } from '@/analytics/ownNames';

/** Sources of a provider; analytics get the values as they are. */
export const ServiceSource = {
  Thumbtack: 'thumbtack',
  /** Services that somebody has posted here. */
  InHouse: 'inHouse',
} as const;
export type ServiceSource = ValueOf<typeof ServiceSource>;
