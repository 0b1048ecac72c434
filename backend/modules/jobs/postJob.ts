import type { RequestContext } from '../../context';
import { notFound, refusal } from '../../errors';
import type { Person } from '../../people/person';
import { uploadedPicture } from '../../pictures/pictureAddress';
import { uploads } from '../../pictures/uploads';
import type { World } from '../../world';
import { findZipcode } from '../location/geocoder';
import { orders } from '../purchases/orders';
import { PRODUCTS } from '../purchases/products';
import { isEmploymentType } from './checkJobPost';
import { LIFETIME } from './job';
import { jobDrafts } from './jobDrafts';
import { jobs } from './jobs';

const SKU = 'job_post';

/** Charity work costs nothing. */
const FREE_CATEGORY = '30';

function findDraft(jobId: string, owner: Person, world: World) {
  const draft = jobDrafts(world).find(jobId, owner.id);
  if (!draft) throw notFound('This job post is incomplete. Please check it again.');
  return draft.values;
}

export function evaluateJobPost(jobId: string, { world, requireUser }: RequestContext) {
  const owner = requireUser();
  const { overviewSection } = findDraft(jobId, owner, world);
  const isFree = overviewSection.jobCategory === FREE_CATEGORY;
  // Perhaps not posted yet, as when the connection broke in between.
  const isPaid = findOrder(jobId, owner, world) !== undefined;
  const price = isFree ? 0 : (PRODUCTS.find(({ sku }) => sku === SKU)?.price ?? 0);
  return {
    expirationDate: new Date(world.clock.fromNow({ days: LIFETIME })).toISOString().slice(0, 10),
    priceToDisplay: `$${price.toFixed(2)}`,
    sku: isFree || isPaid ? null : SKU,
  };
}

export function purchaseJobPost(jobId: string, context: RequestContext) {
  const { world } = context;
  const owner = context.requireUser();
  const { overviewSection: post, detailsSection: details } = findDraft(jobId, owner, world);
  // The answer got lost: the job is posted once.
  if (jobs(world).find(jobId)) return;
  if (post.jobCategory !== FREE_CATEGORY) payWith(findOrder(jobId, owner, world));

  const place = findZipcode(post.zipcode ?? '');
  if (!place || !post.applyMethod || !isEmploymentType(post.employmentType)) throw notFound();
  if (post.companyLogo) uploads(world).use(post.companyLogo.id, owner.id);
  const minimum = Number(details.wageMinAmountDollars);
  jobs(world).post({
    id: jobId,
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

const findOrder = (jobId: string, owner: Person, world: World) =>
  orders(world)
    .bookedBy(owner.id)
    .find(({ sku, postId }) => sku === SKU && postId === jobId);

function payWith(order: ReturnType<typeof findOrder>) {
  if (!order) {
    throw refusal({
      code: 'NOT_PAID',
      title: 'Not paid yet',
      message: 'This job post hasn’t been paid for. Please try again.',
    });
  }
  order.isUsed = true;
}
