/** A firm as the partner tells of it. */
export interface PartnerSeed {
  name: string;
  /** "house_cleaning" */
  category: string;
  emoji: string;
  zipcode: string;
  about: string;
  /** Dollars, with the unit that they count for. */
  from?: readonly [cost: number, unit: string];
  /** "Mon–Fri, 8 AM–6 PM" */
  hours?: string;
  stars?: number;
  reviewed?: number;
  hires?: number;
  years?: number;
  staff?: number;
  answersInHours?: number;
  isTopPro?: true;
  isLicensed?: true;
  isChecked?: true;
  pills?: readonly string[];
}

/** What somebody of the town has posted. */
export interface PostSeed {
  owner: string;
  name: string;
  category: string;
  emoji: string;
  about: string;
  founded?: number;
  /** Dollars. */
  from?: number;
  to?: number;
  rate?: string;
  /** Brought over from a map service. */
  reviews?: readonly ReviewSeed[];
  /** Days since it was posted, and since it was posted again. */
  days: number;
  repostedDays?: number;
  state?: 'pending' | 'rejected';
}

export interface ReviewSeed {
  author: string;
  stars: number;
  text: string;
  /** Days since it was written. */
  days: number;
}
