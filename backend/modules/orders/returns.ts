import type { ReturnDeclineInput, ReturnRequestInput, ReturnViewState } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, notFound, refusal } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import type { World } from '../../world';
import { listings } from '../listings/listings';
import { payments, payoutOf } from '../payments/payments';
import type { Sale } from './sale';
import { sales } from './sales';
import { tellOfReturn } from './tellOfReturn';
import { daysAfter, writeTime } from './times';

const PICTURE = { width: 168, height: 168 };

/** How long each side has for its next step, in days. */
const WINDOWS = { inspection: 2, answer: 3, sendingBack: 5, claim: 5 };

export function describeReturn(returnId: string, side: 'buyer' | 'seller', context: RequestContext) {
  const { world, origin } = context;
  const sale = findReturn(returnId, side, context);
  return {
    returnView: side === 'buyer' ? buyerState(sale, world) : sellerState(sale, world),
    returnData: describeData(sale, world, origin),
  };
}

function buyerState({ claimed, closed, refund, delivered }: Sale, { clock }: World): ReturnViewState {
  if (claimed) return 'BUYER_VIEW_BUYER_PROTECTION_CLAIM_SUBMITTED';
  if (refund) return 'BUYER_VIEW_BUYER_REQUESTED_RETURN';
  if (closed) return 'BUYER_VIEW_INSPECTION_CLOSED';
  return clock.now() > daysAfter(delivered ?? 0, WINDOWS.inspection)
    ? 'BUYER_VIEW_INSPECTION_EXPIRED'
    : 'BUYER_VIEW_WAITING_FOR_INSPECTION';
}

function sellerState({ refund }: Sale, { clock }: World): ReturnViewState {
  if (!refund) return 'UNKNOWN';
  const { answer, answered, requested, sentBack } = refund;
  if (answer === 'declined') return 'SELLER_VIEW_SELLER_DECLINED_RETURN';
  if (answer === 'accepted') {
    return !sentBack && clock.now() > daysAfter(answered ?? 0, WINDOWS.sendingBack)
      ? 'SELLER_VIEW_SELLER_ACCEPTED_RETURN_EXPIRED'
      : 'SELLER_VIEW_SELLER_ACCEPTED_RETURN';
  }
  return clock.now() > daysAfter(requested, WINDOWS.answer)
    ? 'SELLER_VIEW_BUYER_REQUESTED_RETURN_EXPIRED'
    : 'SELLER_VIEW_BUYER_REQUESTED_RETURN';
}

function describeData(sale: Sale, world: World, origin: string): Answered<'ReturnData'> {
  const { refund, price, shipping } = sale;
  const listing = listings(world).find(sale.listingId);
  const buyer = world.people.find(sale.buyerId);
  const seller = world.people.find(sale.sellerId);
  const payment = payments(world).find(sale.paymentId ?? '');
  const picture = (name: string | undefined) => name && pictureAddress(origin, name, PICTURE);
  const deadline = (start: number | undefined, days: number) =>
    start === undefined ? undefined : writeTime(daysAfter(start, days));
  return {
    returnId: sale.id,
    paymentId: sale.paymentId,
    itemId: listing && String(listing.id),
    listingId: sale.listingId,
    itemTitle: listing?.title,
    itemImageUrl: picture(listing?.pictures[0]),
    itemPrice: price,
    sellerPayout: payment && payoutOf(payment),
    returnAmount: price,
    buyerDebitAmount: price + shipping,
    buyerName: buyer?.name,
    buyerImageUrl: picture(buyer?.picture),
    sellerImageUrl: picture(seller?.picture),
    inspectionExpirationTime: deadline(sale.delivered, WINDOWS.inspection),
    inspectionWindowDays: WINDOWS.inspection,
    buyerRequestReturnTime: writeTime(refund?.requested),
    buyerRequestReturnWindowDays: WINDOWS.answer,
    buyerRequestReturnExpirationTime: deadline(refund?.requested, WINDOWS.answer),
    sellerAcceptReturnWindowDays: WINDOWS.sendingBack,
    sellerAcceptReturnExpirationTime: deadline(refund?.answered, WINDOWS.sendingBack),
    buyerProtectionClaimWindowDays: WINDOWS.claim,
    buyerProtectionClaimExpirationTime: deadline(
      refund?.answered ?? (refund && daysAfter(refund.requested, WINDOWS.answer)),
      WINDOWS.claim,
    ),
    returnReasonDescription: refund?.reason,
    returnReasonOptions: [],
    showCanSendPhotosLabel: true,
  };
}

/** The buyer is content. That is final. */
export function closeInspection(returnId: string, context: RequestContext) {
  const { world } = context;
  const sale = findReturn(returnId, 'buyer', context);
  if (sale.closed) return true;
  if (buyerState(sale, world) !== 'BUYER_VIEW_WAITING_FOR_INSPECTION') throw refusal(TOO_LATE);
  sales(world).change(sale, { closed: world.clock.now() });
  payments(world).settle(sale.paymentId ?? '');
  tellOfReturn(sale, 'closed', world);
  return true;
}

export function requestRefund({ returnId, reasonDescription }: ReturnRequestInput, context: RequestContext) {
  const { world } = context;
  const sale = findReturn(returnId, 'buyer', context);
  if (sale.refund?.reason === reasonDescription) return true;
  if (buyerState(sale, world) !== 'BUYER_VIEW_WAITING_FOR_INSPECTION') throw refusal(TOO_LATE);
  if (!reasonDescription) throw invalidInput('Describe what is wrong.');
  sales(world).change(sale, { refund: { reason: reasonDescription, requested: world.clock.now() } });
  tellOfReturn(sale, 'requested', world);
  return true;
}

export function acceptRefund(returnId: string, context: RequestContext) {
  const sale = findReturn(returnId, 'seller', context);
  if (sale.refund?.answer !== 'accepted') answer(sale, { answer: 'accepted' }, context);
  return describeReturn(returnId, 'seller', context);
}

export function declineRefund({ returnId }: ReturnDeclineInput, context: RequestContext) {
  const sale = findReturn(returnId, 'seller', context);
  if (sale.refund?.answer !== 'declined') answer(sale, { answer: 'declined' }, context);
  return true;
}

function answer(sale: Sale, given: { answer: 'accepted' | 'declined' }, { world }: RequestContext) {
  const isAsked = sellerState(sale, world) === 'SELLER_VIEW_BUYER_REQUESTED_RETURN';
  if (!sale.refund || !isAsked) throw refusal(TOO_LATE);
  sales(world).change(sale, { refund: { ...sale.refund, ...given, answered: world.clock.now() } });
  tellOfReturn(sale, given.answer, world);
}

/** The two didn't agree, and the marketplace can still be asked. */
export function canClaim({ refund, claimed }: Sale, { clock }: World) {
  if (!refund || refund.answer === 'accepted' || claimed) return false;
  const ended = refund.answered ?? daysAfter(refund.requested, WINDOWS.answer);
  return clock.now() > ended && clock.now() < daysAfter(ended, WINDOWS.claim);
}

/** Only what has arrived can be given back, and only the two whom it concerns hear of it. */
function findReturn(returnId: string, side: 'buyer' | 'seller', { world, requireOneOf }: RequestContext) {
  const sale = sales(world).find(returnId);
  if (!sale?.delivered) throw notFound('We don’t know this return.');
  requireOneOf(sale[`${side}Id`]);
  return sale;
}

const TOO_LATE = {
  code: 'RETURN_CLOSED',
  title: 'This can’t be changed any more',
  message: 'The time for it is over, or it has been answered already.',
};
