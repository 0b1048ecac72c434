import type { ValueOf } from '@/analytics/ownNames';

/** Who has found a provider; analytics get the values as they are. */
export const ServiceSource = {
  Thumbtack: 'thumbtack',
  /** Somebody has posted the service here. */
  InHouse: 'inHouse',
} as const;
export type ServiceSource = ValueOf<typeof ServiceSource>;
