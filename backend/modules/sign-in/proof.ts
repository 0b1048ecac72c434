import type { RequestContext } from '../../context';
import { challenges } from '../../session/challenges';
import { type CodeChannel, expiredCode, oneTimeCodes } from '../../session/oneTimeCodes';

const PURPOSE = 'prove identity';

interface Proof {
  otp: string;
  mfaReferenceId: string;
  challengeId: string;
}

/** Sends a code to a signed-in person whose request was held up. */
export function sendProofCode({ world, requireUser }: RequestContext, channel: CodeChannel) {
  const sent = oneTimeCodes(world).send(requireUser(), PURPOSE, channel);
  return { mfaReferenceId: sent.reference, mfaType: sent.channel };
}

/** With the right code, the request that was held up passes once. */
export function proveIdentity(
  { world, requireUser }: RequestContext,
  { otp, mfaReferenceId, challengeId }: Proof,
) {
  const { id } = requireUser();
  const result = oneTimeCodes(world).check(id, PURPOSE, mfaReferenceId, otp, challengeId);
  if (result === 'expired') throw expiredCode();
  if (result === 'right') challenges(world).solve(challengeId, id);
  return result === 'right';
}
