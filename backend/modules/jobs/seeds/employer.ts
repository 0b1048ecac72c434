import type { WageRate } from '@/graphql/generated/schema';
import type { EmploymentType } from '../job';

export interface EmployerSeed {
  company: string;
  /** An emoji. */
  logo?: string;
  zipcode: string;
  /** The account of the person who posts for it. */
  owner?: string;
  about: string;
  perks: readonly string[];
  jobs: readonly JobSeed[];
}

interface JobSeed {
  title: string;
  discipline: string;
  type?: EmploymentType;
  /** Dollars an hour, unless `rate` says otherwise. */
  pay?: readonly [minimum: number, maximum?: number];
  rate?: WageRate;
  tasks: readonly string[];
  wants: string;
  labels?: readonly string[];
  email?: string;
  phone?: string;
  /** Days since it was posted. */
  days: number;
}
