import type { Refund, Sale } from './sale';
import { daysAfter } from './times';

/** How long each side has for its next step, in days. */
export const WINDOWS = { sending: 3, inspection: 2, answer: 3, sendingBack: 5, claim: 5 };

/** What one side writes to the other, in characters. */
export const LONGEST_REASON = 2000;

/** When the seller has said no, or nothing in time: the buyer can ask the marketplace from then on. */
export const answerEnd = ({ requested, answered }: Refund) =>
  answered ?? daysAfter(requested, WINDOWS.answer);

/**
 * When the seller gets the money unless somebody acts before. Nobody knows while the parcel is on its way, or while the
 * marketplace decides.
 */
export function payoutTime({ delivered, closed, claimed, refund }: Sale): number | undefined {
  if (delivered === undefined || claimed || refund?.sentBack) return undefined;
  if (closed) return closed;
  if (!refund) return daysAfter(delivered, WINDOWS.inspection);
  const isTakenBack = refund.answer === 'accepted';
  return daysAfter(answerEnd(refund), isTakenBack ? WINDOWS.sendingBack : WINDOWS.claim);
}

export const isPaidOut = (sale: Sale, now: number) => (payoutTime(sale) ?? Number.POSITIVE_INFINITY) <= now;
