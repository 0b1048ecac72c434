import type { FeedPresentation } from '@/domain/feed/FeedContext';
import { hasCoordinates, type LocationDetails } from '@/domain/location/LocationDetails';
import { device } from '@/platform/device/device';
import { RentalsViewOrigin } from '../rentalsNames';

export const rentalFeedPresentation: FeedPresentation = {
  columnCount: device.isTablet ? 2 : 1,
  showDetailsOnTiles: true,
};

/** Parameters with which every search for rentals begins. */
export const FIRST_PAGE_PARAMS = { page_size: '50', view_click_origin: RentalsViewOrigin.List };

interface Place {
  latitude?: string;
  longitude?: string;
}

/** Whether a place is known, without which no rentals are searched for. "0" stands for an unknown one. */
export const hasPlace = ({ latitude, longitude }: Place) =>
  [latitude, longitude].every((value) => value && value !== '0');

/** Location as the search for rentals takes it; nothing if nobody knows where it lies. */
export const toPlace = (location: LocationDetails = {}) =>
  hasCoordinates(location)
    ? {
        latitude: String(location.lat),
        longitude: String(location.lon),
        locationName: location.locationName || location.zipcode,
      }
    : undefined;
