import { readOpeningHours } from '@/domain/listing/storeHours';
import type { SellerProfile } from './sellerProfile';

/** How to reach the seller's business; nothing for people, who have none. */
export function getStoreInfo(profile: SellerProfile | null | undefined) {
  const website = profile?.websiteLink || undefined;
  const address = profile?.businessInfo?.publicLocation?.formattedAddress || undefined;
  const hours = readOpeningHours(profile?.businessInfo?.openingHours);
  return website || address || hours ? { website, address, hours } : undefined;
}
