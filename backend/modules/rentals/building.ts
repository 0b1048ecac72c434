/** A house with homes to rent, as its landlord describes it. */
export interface BuildingSeed {
  name: string;
  street: string;
  zipcode: string;
  /** Absent where the landlord gives no position on the map. */
  position?: readonly [latitude: number, longitude: number];
  /** One emoji for each photo. */
  photos: string;
  text: string;
  built?: number;
  /** How many homes it has, rented ones included. */
  homes?: number;
  amenities: readonly string[];
  fees?: Readonly<Record<string, string>>;
  pets?: boolean;
  parking?: { details?: readonly string[]; comment?: string };
  units: readonly UnitSeed[];
}

export interface UnitSeed {
  /** "4B"; absent where the landlord has named none. */
  name?: string;
  /** 0 is a studio. */
  beds: number;
  baths: number;
  squareFeet?: number;
  /** Dollars a month; absent where it is told on request. */
  rent?: number;
  amenities?: readonly string[];
  /** "RENTED" ones still stand in the building's list; "GONE" ones are no longer known to the partner. */
  state?: 'RENTED' | 'GONE';
}

export interface Unit extends UnitSeed {
  id: string;
  buildingId: string;
}

export interface Building extends Omit<BuildingSeed, 'units' | 'photos'> {
  id: string;
  pictures: readonly string[];
  units: readonly Unit[];
}
