import { JobApplyMethod, WageRate, type WageType, type WorkplaceType } from '@/graphql/generated/schema';
import { randomUUID } from '@/platform/device/random';

export interface CompanyLogo {
  /** Id under which the logo was uploaded. */
  id: string;
  url: string;
  /** Address of the picked file, to show the logo. */
  localUrl: string;
}

/** Job as an employer describes it. Amounts are in dollars, as typed. */
export interface JobPost {
  id: string;
  /** Id of this attempt to post, for analytics. */
  analyticsId: string;
  title: string;
  postCode: string;
  description: string;
  /** A key of `JobsCategoryMap`. */
  category: string;
  employmentType: string;
  employer: string;
  image?: CompanyLogo;
  applyMethodType: JobApplyMethod;
  applyMethodValue: string;
  wageRate: WageRate;
  wageType?: WageType;
  wageMinAmount: string;
  wageMaxAmount: string;
  shiftType?: string;
  workplaceType?: WorkplaceType;
}

/** Name under which the device keeps a job that is being written. */
export const JOB_FORM = 'job';

/** Names of the job form's fields. */
export const JobPostKeys = {
  Title: 'title',
  PostCode: 'postCode',
  Description: 'description',
  Category: 'category',
  EmploymentType: 'employmentType',
  Employer: 'employer',
  Image: 'image',
  ApplyMethodType: 'applyMethodType',
  ApplyMethodValue: 'applyMethodValue',
  ShiftType: 'shiftType',
  WageMaxAmount: 'wageMaxAmount',
  WageMinAmount: 'wageMinAmount',
  WageRate: 'wageRate',
  WageType: 'wageType',
  WorkplaceType: 'workplaceType',
} as const satisfies Record<string, keyof JobPost>;

export const createJobPost = (): JobPost => ({
  id: randomUUID(),
  analyticsId: randomUUID(),
  title: '',
  postCode: '',
  description: '',
  category: '',
  employmentType: '',
  employer: '',
  applyMethodType: JobApplyMethod.Website,
  applyMethodValue: '',
  wageRate: WageRate.Hourly,
  wageMinAmount: '',
  wageMaxAmount: '',
});
