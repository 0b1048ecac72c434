import type { ReactElement } from 'react';
import { formatMoney } from '@/config/format/money';
import type { Coordinate } from '@/platform/place/MapView';
import type { Rental } from '../Rental';
import { RentalPin } from './RentalPin';

/** A thing of a feed on its map. */
export interface MapFeedMarker {
  /** Id of the marker. Things at one place share it. */
  id: string;
  coordinates: Coordinate;
  icon: ReactElement;
  selectedIcon: ReactElement;
  label: string;
  onPress: (press: { selected: boolean }) => void;
}

/** The homes of one building have one marker. */
export const getMarkerId = ({ id, property }: Rental) => property?.id || id;

/** Marker of a home; nothing if its place isn't known. */
export function transformRentalToMarker(
  rental: Rental,
  onPinPress: (rental: Rental | undefined) => void,
): MapFeedMarker | undefined {
  const { rent, property } = rental;
  const coordinates = {
    latitude: Number(property?.location?.latitude || Number.NaN),
    longitude: Number(property?.location?.longitude || Number.NaN),
  };
  if (!Object.values(coordinates).every(Number.isFinite)) return undefined;
  return {
    id: getMarkerId(rental),
    coordinates,
    icon: <RentalPin rent={rent} />,
    selectedIcon: <RentalPin rent={rent} selected />,
    label: [property?.name, formatMoney(rent)].filter(Boolean).join(', '),
    onPress: ({ selected }) => onPinPress(selected ? rental : undefined),
  };
}
