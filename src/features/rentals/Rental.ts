type Maybe<Value> = Value | null | undefined;

/** A home for rent. The feed, its own page and the saved ones each know other fields of it. */
export interface Rental {
  id: string;
  name?: Maybe<string>;
  /** Rent for a month. */
  rent?: Maybe<number>;
  /** Number of bedrooms; "0" for a studio. */
  bedrooms?: Maybe<string>;
  bathrooms?: Maybe<string>;
  available?: Maybe<boolean>;
  saved?: Maybe<boolean>;
  partner?: Maybe<string>;
  image?: Maybe<{ thumbnail?: Maybe<string> }>;
  floorPlan?: Maybe<{ id?: Maybe<string>; squareFeet?: Maybe<number> }>;
  property?: Maybe<RentalProperty>;
  /** Other homes of the same building. */
  additionalUnits?: Maybe<readonly { id: string }[]>;
}

interface RentalProperty {
  id?: Maybe<string>;
  name?: Maybe<string>;
  address?: Maybe<{
    street?: Maybe<string>;
    city?: Maybe<string>;
    state?: Maybe<string>;
    zipCode?: Maybe<string>;
  }>;
  location?: Maybe<{ latitude?: Maybe<string>; longitude?: Maybe<string> }>;
}
