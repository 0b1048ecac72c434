import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { ModularFeedPillType, WageRate } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { EMPLOYMENT_TYPES, type Job, type Wage } from './job';

const LOGO = { width: 192, height: 192 };

const PERIODS: Record<WageRate, string> = {
  [WageRate.Hourly]: 'an hour',
  [WageRate.Daily]: 'a day',
  [WageRate.Weekly]: 'a week',
  [WageRate.Monthly]: 'a month',
  [WageRate.Annually]: 'a year',
};

const formatDollars = (amount: number) =>
  amount.toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: Number.isInteger(amount) ? 0 : 2,
  });

const formatWage = ({ minimum, maximum, rate }: Wage) =>
  `${[minimum, maximum].flatMap((amount) => (amount ? formatDollars(amount) : [])).join(' – ')} ${PERIODS[rate]}`;

export const jobTile = (job: Job, context: RequestContext) => ({
  __typename: 'ModularFeedTileJob' as const,
  tileId: `job-${job.id}`,
  tileType: 'JOB' as const,
  job: describeJob(job, context),
});

/** The employer's page lies on their own site; this backend plays it. */
const applicationPage = (job: Job, origin: string) => `${origin}/employers/apply/${job.id}`;

/** A job without its owner and similar jobs, which are worked out only where they are asked for. */
export function describeJob(job: Job, { origin }: RequestContext) {
  const { place, logo, ownerId, wage, apply } = job;
  const wageDisplayValue = wage ? formatWage(wage) : null;
  const source = ownerId ? 'LINDORA' : 'PARTNER';
  return {
    jobId: job.id,
    jobOwnerId: ownerId ?? null,
    title: job.title,
    companyName: job.company,
    address: { city: place.city, state: place.state, zipcode: place.zipcode },
    datePosted: new Date(job.posted).toISOString(),
    description: job.description,
    image: logo ? { url: pictureAddress(origin, logo, LOGO), ...LOGO } : null,
    industry: JobsCategoryMap[job.disciplineId]?.label,
    jobListingUrl: `${origin}/job/detail/${job.id}`,
    pills: [
      ...job.labels.map(({ text, isUrgent }) => ({
        text,
        type: isUrgent ? ModularFeedPillType.Attention : null,
      })),
      { text: EMPLOYMENT_TYPES[job.type], type: null },
    ],
    apply: { method: apply.method, value: apply.value ?? applicationPage(job, origin) },
    provider: source,
    source,
    wage: { wageDisplayValue },
    wageDisplayValue,
  };
}
