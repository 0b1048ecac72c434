import type { Place } from '../location/places';
import type { Listing } from './listing';

/** A listing, and from which state somebody looks at it, if known. */
export interface ViewedListing extends Listing {
  viewerState?: string;
}

/** States without shipping: no parcel service takes the marketplace's labels there. */
const WITHOUT_SHIPPING = ['AK', 'AR', 'HI'];

export const viewedFrom = (listing: Listing, place: Place | undefined): ViewedListing => ({
  ...listing,
  viewerState: place?.state,
});

export const shipsToViewer = ({ shippingPrice, viewerState = '' }: ViewedListing) =>
  shippingPrice !== undefined && !WITHOUT_SHIPPING.includes(viewerState);
