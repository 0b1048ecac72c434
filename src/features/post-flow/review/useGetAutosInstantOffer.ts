import { useRef, useState } from 'react';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { readInstant } from '@/config/format/readDate';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { useGetVehicleInstantOfferLazyQuery } from '@/graphql/generated/autos';

/** Milliseconds for which a listing counts as new: changes of older ones ask for no offer. */
const JUST_POSTED = 30_000;

const readNumber = (text: string | null | undefined) => Number(text?.replaceAll(',', '')) || undefined;

/** Asks whether a dealer would buy a vehicle that was posted just now. */
export function useGetAutosInstantOffer() {
  const [ask, { data, loading }] = useGetVehicleInstantOfferLazyQuery({ fetchPolicy: 'network-only' });
  const asked = useRef(new Set<string>());
  const [closed, setClosed] = useState<typeof data>();
  const offer = data?.getAutosInstantOffer;

  async function getInstantOfferForListing(listing: PostedListing) {
    const { listingId, listingCategory, postDate, locationDetails, vehicleAttributes } = listing;
    const age = Date.now() - (readInstant(postDate)?.getTime() ?? 0);
    if (!listingId || asked.current.has(listingId) || age > JUST_POSTED) return;
    if (!isCarsAndTrucks(listingCategory?.categoryV2?.id)) return;
    asked.current.add(listingId);
    const variables = {
      listingId,
      zip: locationDetails?.zipcode,
      miles: readNumber(vehicleAttributes?.vehicleMiles),
      year: readNumber(vehicleAttributes?.vehicleYear),
    };
    // Offers that fail to load are ignored: nobody misses what they don't know of.
    await ask({ variables }).catch(() => undefined);
  }

  return {
    getInstantOfferForListing,
    showModal: offer?.showModal === true && !loading && closed !== data,
    setShowModal: (isShown: boolean) => setClosed(isShown ? undefined : data),
    modalData: data,
    url: offer?.modalData?.buttons?.find(({ type }) => type === 'Actionable')?.actionUrl ?? '',
  };
}
