import type { RequestContext } from '../../context';
import { invalidInput, notFound, refusal } from '../../errors';
import type { Person } from '../../people/person';
import { uploadedPicture } from '../../pictures/pictureAddress';
import type { World } from '../../world';
import { findZipcode } from '../location/geocoder';
import type { Good } from '../purchases/good';
import { orders } from '../purchases/orders';
import { priceOf } from '../purchases/products';
import { isEmploymentType } from './checkJobPost';
import { LIFETIME } from './job';
import { type JobDraft, jobDrafts } from './jobDrafts';
import { jobs } from './jobs';

const SKU = 'job_post';

/** Charity work costs nothing. */
const FREE_CATEGORY = '30';

function findDraft(id: string, owner: Person, world: World) {
  const draft = jobDrafts(world).find(id, owner.id);
  if (!draft) throw invalidInput('This job post is incomplete. Please check it again.');
  return draft;
}

const isFree = ({ overviewSection }: JobDraft['values']) => overviewSection.jobCategory === FREE_CATEGORY;

const isPaid = (jobId: string, owner: Person, world: World) =>
  orders(world)
    .bookedBy(owner.id)
    .some(({ sku, postId }) => sku === SKU && postId === jobId);

export function evaluateJobPost(id: string, { world, requireUser }: RequestContext) {
  const owner = requireUser();
  const { jobId, values } = findDraft(id, owner, world);
  const isDue = !isFree(values) && !isPaid(jobId, owner, world);
  return {
    expirationDate: new Date(world.clock.fromNow({ days: LIFETIME })).toISOString().slice(0, 10),
    // Whoever comes back after the payment reads what is left to pay, or they would think that they pay twice.
    priceToDisplay: `$${isDue ? priceOf(SKU) : '0.00'}`,
    sku: isDue ? SKU : null,
  };
}

export function purchaseJobPost(id: string, { world, requireUser }: RequestContext) {
  const owner = requireUser();
  const { jobId, values } = findDraft(id, owner, world);
  if (!isFree(values) && !isPaid(jobId, owner, world)) {
    throw refusal({
      code: 'NOT_PAID',
      title: 'Not paid yet',
      message: 'This job post hasn’t been paid for. Please try again.',
    });
  }
  postJob(jobId, values, owner, world);
}

/** The fee for a job. It's posted with the payment, also if the app never comes back to ask for it. */
export const jobPost: Good = {
  findPostId: (postId, owner, world) => jobDrafts(world).find(postId, owner.id)?.jobId,
  findObstacle: ({ postId }, owner, world) => {
    const draft = jobDrafts(world).find(postId ?? '', owner.id);
    if (!draft) return 'This job post is incomplete. Please check it again.';
    return isFree(draft.values) ? 'Posting this job costs nothing.' : undefined;
  },
  isHeld: ({ postId }, owner, world) => isPaid(postId ?? '', owner, world),
  give: ({ postId }, owner, world) => {
    const { jobId, values } = findDraft(postId ?? '', owner, world);
    postJob(jobId, values, owner, world);
  },
};

function postJob(id: string, values: JobDraft['values'], owner: Person, world: World) {
  // Jobs are posted once, also if the request comes again because the answer got lost.
  if (jobs(world).find(id)) return;
  const { overviewSection: post, detailsSection: details } = values;
  const place = findZipcode(post.zipcode ?? '');
  if (!place || !post.applyMethod || !isEmploymentType(post.employmentType)) throw notFound();
  const minimum = Number(details.wageMinAmountDollars);
  jobs(world).post({
    id,
    ownerId: owner.id,
    title: post.jobTitle?.trim() ?? '',
    company: post.companyName?.trim() ?? '',
    logo: post.companyLogo ? uploadedPicture(post.companyLogo.id) : undefined,
    description: post.jobDescription ?? '',
    disciplineId: post.jobCategory ?? '',
    type: post.employmentType,
    place,
    wage:
      details.wageType && details.wageRate
        ? { rate: details.wageRate, minimum, maximum: Number(details.wageMaxAmountDollars) || undefined }
        : undefined,
    labels: [],
    apply: { method: post.applyMethod, value: post.applyValue?.trim() },
  });
}
