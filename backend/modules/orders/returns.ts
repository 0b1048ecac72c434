import type { ReturnDeclineInput, ReturnRequestInput, ReturnViewState } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, notFound, refusal } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import { typedText } from '../../typedText';
import type { World } from '../../world';
import { listings } from '../listings/listings';
import { payments, payoutOf } from '../payments/payments';
import { answerEnd, isPaidOut, LONGEST_REASON, WINDOWS } from './deadlines';
import { payOutDue } from './payOutDue';
import type { Refund, Sale } from './sale';
import { sales } from './sales';
import { tellOfSale } from './tellOfSale';
import { daysAfter, writeTime } from './times';

const PICTURE = { width: 168, height: 168 };

export function describeReturn(returnId: string, side: 'buyer' | 'seller', context: RequestContext) {
  const { world, origin } = context;
  const sale = findReturn(returnId, side, context);
  return {
    returnView: side === 'buyer' ? buyerState(sale, world) : sellerState(sale, world),
    returnData: describeData(sale, world, origin),
  };
}

/** Once the seller has answered, or had the time to, both read the same state. */
function buyerState(sale: Sale, world: World): ReturnViewState {
  if (sale.claimed) return 'BUYER_VIEW_BUYER_PROTECTION_CLAIM_SUBMITTED';
  if (sale.closed) return 'BUYER_VIEW_INSPECTION_CLOSED';
  if (!sale.refund) {
    return isPaidOut(sale, world.clock.now())
      ? 'BUYER_VIEW_INSPECTION_EXPIRED'
      : 'BUYER_VIEW_WAITING_FOR_INSPECTION';
  }
  const state = sellerState(sale, world);
  return state === 'SELLER_VIEW_BUYER_REQUESTED_RETURN' ? 'BUYER_VIEW_BUYER_REQUESTED_RETURN' : state;
}

function sellerState(sale: Sale, { clock }: World): ReturnViewState {
  const { refund } = sale;
  if (!refund) return 'UNKNOWN';
  const { answer } = refund;
  if (answer === 'declined') return 'SELLER_VIEW_SELLER_DECLINED_RETURN';
  if (answer === 'accepted') {
    return isPaidOut(sale, clock.now())
      ? 'SELLER_VIEW_SELLER_ACCEPTED_RETURN_EXPIRED'
      : 'SELLER_VIEW_SELLER_ACCEPTED_RETURN';
  }
  return clock.now() >= answerEnd(refund)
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
  const isAwaitedBack = refund?.answer === 'accepted' && !refund.sentBack;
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
    returnAmount: price + shipping,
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
    sellerAcceptReturnExpirationTime: isAwaitedBack
      ? deadline(refund.answered, WINDOWS.sendingBack)
      : undefined,
    buyerProtectionClaimWindowDays: WINDOWS.claim,
    // Once the marketplace has been asked, there is nothing left to wait for.
    buyerProtectionClaimExpirationTime: sale.claimed
      ? undefined
      : deadline(refund && answerEnd(refund), WINDOWS.claim),
    returnReasonDescription: refund?.reason,
    returnReasonOptions: [],
    showCanSendPhotosLabel: true,
  };
}

/** Closes the inspection for good: the buyer is content. */
export function closeInspection(returnId: string, context: RequestContext) {
  const { world } = context;
  const sale = findReturn(returnId, 'buyer', context);
  if (sale.closed) return true;
  if (buyerState(sale, world) !== 'BUYER_VIEW_WAITING_FOR_INSPECTION') throw refusal(TOO_LATE);
  sales(world).change(sale, { closed: world.clock.now() });
  payOutDue(world);
  return true;
}

export function requestRefund({ returnId, reasonDescription }: ReturnRequestInput, context: RequestContext) {
  const { world } = context;
  const sale = findReturn(returnId, 'buyer', context);
  const reason = typedText(reasonDescription, LONGEST_REASON);
  if (sale.refund?.reason === reason) return true;
  if (buyerState(sale, world) !== 'BUYER_VIEW_WAITING_FOR_INSPECTION') throw refusal(TOO_LATE);
  if (!reason) throw invalidInput('Describe what is wrong.');
  const asked = sales(world).change(sale, { refund: { reason, requested: world.clock.now() } });
  tellOfSale(asked, 'returnAsked', world);
  return true;
}

export function acceptRefund(returnId: string, context: RequestContext) {
  const sale = findReturn(returnId, 'seller', context);
  if (sale.refund?.answer !== 'accepted') answer(sale, { answer: 'accepted' }, context);
  return describeReturn(returnId, 'seller', context);
}

export function declineRefund(
  { returnId, declineReturnReason }: ReturnDeclineInput,
  context: RequestContext,
) {
  const sale = findReturn(returnId, 'seller', context);
  const answerReason = typedText(declineReturnReason, LONGEST_REASON);
  const isRepeated = sale.refund?.answer === 'declined' && sale.refund.answerReason === answerReason;
  if (!isRepeated) answer(sale, { answer: 'declined', answerReason }, context);
  return true;
}

type Answer = Required<Pick<Refund, 'answer'>> & Pick<Refund, 'answerReason'>;

function answer(sale: Sale, given: Answer, { world }: RequestContext) {
  const isAsked = sellerState(sale, world) === 'SELLER_VIEW_BUYER_REQUESTED_RETURN';
  if (!sale.refund || !isAsked) throw refusal(TOO_LATE);
  const refund = { ...sale.refund, ...given, answered: world.clock.now() };
  const step = given.answer === 'accepted' ? 'returnAccepted' : 'returnDeclined';
  tellOfSale(sales(world).change(sale, { refund }), step, world);
}

/** Whether the marketplace can still be asked about a return on which the two didn't agree. */
export function canClaim({ refund, claimed }: Sale, { clock }: World) {
  if (!refund || refund.answer === 'accepted' || claimed) return false;
  const ended = answerEnd(refund);
  return clock.now() >= ended && clock.now() < daysAfter(ended, WINDOWS.claim);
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
