import type { JobTileFragment } from '@/graphql/generated/job-tile';
import { ModularFeedPillType } from '@/graphql/generated/schema';
import type { FeedJobRowProps } from '@/kit/features/jobs/FeedJobRow';
import type { JobLabel } from '@/kit/features/jobs/JobLabels';

export type TileJob = NonNullable<JobTileFragment['job']>;

type Pills = readonly { text: string | null; type: ModularFeedPillType | null }[] | null;
type Address = { city: string | null; state: string | null; zipcode: string | null } | null;

export const toJobLabels = (pills: Pills): JobLabel[] =>
  (pills ?? []).flatMap(({ text, type }) =>
    text ? [{ text, type: type === ModularFeedPillType.Attention ? 'attention' : 'regular' }] : [],
  );

export const toJobAddress = (address: Address) => ({
  city: address?.city ?? undefined,
  state: address?.state ?? undefined,
  postalCode: address?.zipcode ?? undefined,
});

/** Labels of a job: a row shows one, whatever others the job has. */
export const transformJobTileToFeedJobRowProps = (job: TileJob): Omit<FeedJobRowProps, 'onClick'> => ({
  title: job.title ?? '',
  employerName: job.companyName ?? '',
  imageSrc: job.image?.url ?? undefined,
  label: toJobLabels(job.pills)[0],
  datePosted: job.datePosted ?? undefined,
  address: toJobAddress(job.address),
  wage: job.wageDisplayValue ?? undefined,
});
