import type { StoreHours } from '@/domain/listing/storeHours';
import type { SellerProfile } from './sellerProfile';

type OpeningHours = NonNullable<SellerProfile['businessInfo']>['openingHours'];

/** Of a day named twice the later entry counts. A shop that names none hasn't told its hours. */
function getStoreHours(openingHours: OpeningHours): StoreHours | undefined {
  const days = openingHours?.flatMap(({ day, hours }) =>
    day && hours?.[0] ? [[day.toLowerCase(), hours[0]]] : [],
  );
  return days?.length ? Object.fromEntries(days) : undefined;
}

/** How to reach the seller's business; nothing for people, who have none. */
export function getStoreInfo(profile: SellerProfile | null | undefined) {
  const website = profile?.websiteLink || undefined;
  const address = profile?.businessInfo?.publicLocation?.formattedAddress || undefined;
  const hours = getStoreHours(profile?.businessInfo?.openingHours ?? null);
  return website || address || hours ? { website, address, hours } : undefined;
}
