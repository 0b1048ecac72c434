import type { JobApplyMethod, WageRate } from '@/graphql/generated/schema';
import type { Place } from '../location/places';

export const EMPLOYMENT_TYPES = {
  FULL_TIME: 'Full time',
  PART_TIME: 'Part time',
  TEMPORARY: 'Temporary',
  CONTRACT: 'Contract',
  INTERNSHIP: 'Internship',
} as const;

export type EmploymentType = keyof typeof EMPLOYMENT_TYPES;

export interface Wage {
  rate: WageRate;
  /** Dollars. */
  minimum: number;
  maximum?: number;
}

export interface Job {
  id: string;
  /** Who posted it here; jobs of partners have nobody. */
  ownerId?: number;
  title: string;
  company: string;
  /** The name of a picture, see `pictureAddress`. */
  logo?: string;
  description: string;
  /** A key of `JobsCategoryMap`. */
  disciplineId: string;
  type: EmploymentType;
  place: Place;
  wage?: Wage;
  labels: readonly { text: string; isUrgent: boolean }[];
  /** Without a value people apply on the employer's own page, which this backend plays. */
  apply: { method: JobApplyMethod; value?: string };
  /** Milliseconds. */
  posted: number;
  expires: number;
  /** Posts wait for somebody to look at them before others see them. */
  isReviewed: boolean;
}

/** Days that a post stays. */
export const LIFETIME = 30;
