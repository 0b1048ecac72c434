import { useEffect, useEffectEvent, useState } from 'react';
import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import { LDGeocodingProvider } from '@/domain/location/LDGeocodingProvider';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import type { CameraPhoto, UploadedPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { useSellerLocation } from '@/domain/selling/useSellerLocation';
import { ListingCondition } from '@/graphql/generated/schema';
import { randomUUID } from '@/platform/device/random';
import {
  type EditedFields,
  type ItemAdvice,
  type ItemPriceAdvice,
  mergeUploadedPhotos,
  takeEdits,
  takeItemAdvice,
  takePriceAdvice,
} from './changeItem';

const emptyItem = (location: LocationDetails | undefined, postflowSessionId: string): PhoenixItem => ({
  title: '',
  description: '',
  price: '',
  condition: ListingCondition.Used,
  categoryId: '',
  location,
  images: [],
  priceChangedByUser: false,
  categoryChangedByUser: false,
  forcedCategory: false,
  markedAsProhibited: false,
  invalidCategory: false,
  postflowSessionId,
});

/** The listing that is being made. Advice, uploads and edits arrive in any order: each change builds on the latest. */
export function useItemState() {
  const sellerLocation = useSellerLocation();
  const [item, setState] = useState(() => emptyItem(sellerLocation, randomUUID()));
  // The seller's place comes from their profile, which may still be loading.
  if (!item.location && sellerLocation) setState({ ...item, location: sellerLocation });
  useZipcode(item.location, (location) => setState((latest) => ({ ...latest, location })));

  const resetItem = () => setState((latest) => emptyItem(sellerLocation, latest.postflowSessionId));

  return {
    item,
    resetItem,
    setItem: (edits: Partial<EditedFields>) => setState((latest) => takeEdits(latest, edits)),
    /** The seller has read why it may not be allowed. The listing stays marked. */
    clearProhibited: () => setState((latest) => ({ ...latest, prohibited: undefined })),
    clearCategory: () =>
      setState((latest) => ({ ...latest, categoryId: '', forcedCategory: false, invalidCategory: false })),
    setRecommendedItem: (advice: ItemAdvice, requested: Date) =>
      setState((latest) => takeItemAdvice(latest, advice, requested)),
    setRecommendedPrice: (advice: ItemPriceAdvice, requested: Date) =>
      setState((latest) => takePriceAdvice(latest, advice, requested)),
    selectImages: (images: readonly CameraPhoto[]) =>
      setState((latest) => ({ ...latest, images: [...latest.images, ...images] })),
    updateUploadedImages: (uploads: readonly UploadedPhoto[]) =>
      setState((latest) => mergeUploadedPhotos(latest, uploads)),
    /** Takes the photos in their new order. Without photos nothing is left of the item. */
    sortImages: (images: readonly CameraPhoto[]) =>
      images.length ? setState((latest) => ({ ...latest, images })) : resetItem(),
  };
}

/** The fee of a post depends on the ZIP code, which a place from the profile lacks. */
function useZipcode(location: LocationDetails | undefined, onFound: (location: LocationDetails) => void) {
  const { lat, lon, zipcode } = location ?? {};
  const add = useEffectEvent((found: LocationDetails) => {
    const isCurrent = location && location.lat === found.lat && location.lon === found.lon;
    if (isCurrent && found.zipcode) onFound({ ...location, zipcode: found.zipcode });
  });
  useEffect(() => {
    if (zipcode || lat === undefined || lon === undefined) return;
    LDGeocodingProvider.reverseGeocodeLocation(
      lat,
      lon,
      (found) => add({ ...found, lat, lon }),
      () => undefined,
    );
  }, [lat, lon, zipcode]);
}
