import type { BadgeName } from '@/kit/core/avatar/chooseBadge';

/** Dealers of cars, local businesses and private people; whoever else has a badge goes by its name. */
export type SellerVariant = 'autos' | 'pro' | 'consumer' | BadgeName;

export interface SellerVerification {
  /** The person has proved who they are. */
  certalo?: boolean | null;
  /** The dealer sells cars on credit of their own. */
  bhphDealer?: boolean | null;
}

/** The badge on the picture of a seller; "consumer" has none. */
export function getAvatarVariant(
  variant: SellerVariant,
  verification?: SellerVerification | null,
): BadgeName | 'consumer' {
  if (variant === 'autos') return 'motors';
  if (variant === 'pro') return 'proSeller';
  if (variant === 'consumer' && verification?.certalo) return 'certalo';
  return variant;
}
