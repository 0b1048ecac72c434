import { randomUUID } from 'node:crypto';
import type {
  ClaimEligibilityInput,
  ClaimEligibilityState,
  CreateClaimInput,
} from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, refusal } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import { typedText } from '../../typedText';
import type { World } from '../../world';
import { LONGEST_REASON, WINDOWS } from './deadlines';
import { merchantOrders } from './merchantOrders';
import type { Claim, MerchantOrder } from './order';
import { findOwnOrder } from './orderSteps';
import { tellOfOrder } from './tellOfOrder';
import { daysAfter, writeTime } from './times';

/** Until when a buyer can ask for a refund, in days. */
const CLAIM_WINDOW = 30;

const AVATAR = { width: 168, height: 168 };

const REASONS = [
  { key: 'NOT_AS_DESCRIBED', displayText: 'It’s not as described' },
  { key: 'DAMAGED', displayText: 'It arrived damaged' },
  { key: 'WRONG_ITEM', displayText: 'It’s the wrong item' },
  { key: 'NOT_DELIVERED', displayText: 'It never arrived' },
];

export function describeClaims(
  { orderId }: ClaimEligibilityInput,
  context: RequestContext,
): Answered<'ClaimEligibilityResponse'> {
  const { world, origin } = context;
  const order = findOwnOrder(orderId, context);
  const buyer = context.requireUser();
  const claim = order.claims.at(-1);
  return {
    claimReasons: REASONS,
    buyerDetails: {
      userId: buyer.id,
      email: buyer.email,
      profileImageUrl: buyer.picture && pictureAddress(origin, buyer.picture, AVATAR),
    },
    claimEligibility: {
      state: claimStateOf(order, world),
      nextEligibleClaimType: claim ? 'BUYER_PROTECTION' : 'SELF_RESOLUTION',
      timeTillNextClaimEligibility:
        claim && deadline(daysAfter(claim.submitted, WINDOWS.answer), WINDOWS.answer),
      claimSubmissionDeadline: deadline(daysAfter(order.delivered ?? 0, CLAIM_WINDOW), CLAIM_WINDOW),
    },
    activeClaim: claim && describeClaim(claim, order),
  };
}

/** Claims go to the store first. The marketplace itself is asked on its website. */
export function createClaim(input: CreateClaimInput, context: RequestContext): Answered<'ClaimResponse'> {
  const { world } = context;
  const order = findOwnOrder(input.orderId, context);
  const latest = order.claims.at(-1);
  const description = typedText(input.description, LONGEST_REASON);
  // Claims are filed once, also if the request comes again because the answer got lost.
  if (latest && latest.description === description && latest.type === input.claimType) {
    return { activeClaim: describeClaim(latest, order) };
  }
  if (!description) throw invalidInput('Describe what is wrong.');
  const isKnown = REASONS.some(({ key }) => key === input.claimReasonKey);
  if (!isKnown || input.claimType !== 'SELF_RESOLUTION') throw invalidInput('Choose what is wrong.');
  if (claimStateOf(order, world) !== 'CAN_SUBMIT_SELF_RES') throw refusal(CLAIMED);
  const claim: Claim = {
    id: randomUUID().slice(0, 8).toUpperCase(),
    type: 'SELF_RESOLUTION',
    reasonKey: input.claimReasonKey,
    description,
    submitted: world.clock.now(),
  };
  const claimed = merchantOrders(world).change(order, { claims: [...order.claims, claim] });
  tellOfOrder(claimed, 'refundAsked', world);
  return { activeClaim: describeClaim(claim, order) };
}

export function claimStateOf({ delivered, claims }: MerchantOrder, { clock }: World): ClaimEligibilityState {
  const claim = claims.at(-1);
  if (claim?.denied) return 'BPC_DENIED';
  if (claim?.type === 'BUYER_PROTECTION') return 'BPC_IN_PROGRESS';
  if (claim) {
    return clock.now() > daysAfter(claim.submitted, WINDOWS.answer) ? 'CAN_SUBMIT_BPC' : 'IN_PROGRESS';
  }
  const isOver = delivered === undefined || clock.now() > daysAfter(delivered, CLAIM_WINDOW);
  return isOver ? 'WINDOW_EXPIRED' : 'CAN_SUBMIT_SELF_RES';
}

const deadline = (moment: number, businessDays: number) => ({
  date: writeTime(moment),
  businessDays,
});

const describeClaim = (claim: Claim, { id }: MerchantOrder): Answered<'Claim'> => ({
  claimId: claim.id,
  orderId: id,
  lineItemId: `${id}-1`,
  claimType: claim.type,
  claimState: claim.denied ? 'DENIED' : 'OPEN',
  claimReason: REASONS.find(({ key }) => key === claim.reasonKey),
  description: claim.description,
  submittedTimestamp: writeTime(claim.submitted),
  deniedTimestamp: writeTime(claim.denied),
  responseDeadline: deadline(daysAfter(claim.submitted, WINDOWS.answer), WINDOWS.answer),
});

const CLAIMED = {
  code: 'ALREADY_CLAIMED',
  title: 'You have asked already',
  message: 'Only one request can be open for an order, and only for 30 days after it has arrived.',
};
