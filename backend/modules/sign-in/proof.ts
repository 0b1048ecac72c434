import type { RequestContext } from '../../context';
import { challenges } from '../../session/challenges';
import { type CodeChannel, expiredCode, oneTimeCodes } from '../../session/oneTimeCodes';

const PURPOSE = 'prove identity';

export interface Proof {
  otp: string;
  mfaReferenceId: string;
  challengeId: string;
}

/** For a signed-in person whose request was held up. */
export function sendProofCode({ world, requireUser }: RequestContext, channel: CodeChannel) {
  const { id, email, phoneNumber, phoneVerified } = requireUser();
  const byPhone = channel === 'PHONE' && phoneVerified && phoneNumber;
  const mfaType: CodeChannel = byPhone ? 'PHONE' : 'EMAIL';
  return { mfaReferenceId: oneTimeCodes(world).send(id, PURPOSE, mfaType, byPhone || email), mfaType };
}

/** With the right code, the request that was held up passes once. */
export function proveIdentity(
  { world, requireUser }: RequestContext,
  { otp, mfaReferenceId, challengeId }: Proof,
) {
  const { id } = requireUser();
  const result = oneTimeCodes(world).check(id, PURPOSE, mfaReferenceId, otp);
  if (result === 'expired') throw expiredCode();
  if (result === 'right') challenges(world).solve(challengeId, id);
  return result === 'right';
}
