import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import type { Person } from '../../people/person';
import { type CodeChannel, oneTimeCodes } from '../../session/oneTimeCodes';
import { takeInterestsOver } from '../interests/interests';
import { authenticate, type Credentials } from './accounts';

const LOG_IN = 'log in';

interface LogIn extends Credentials {
  mfaCode?: string | null;
  mfaReferenceId?: string | null;
}

export async function logInWithEmail(
  context: RequestContext,
  { mfaCode, mfaReferenceId, ...credentials }: LogIn,
) {
  const person = await authenticate(context.world, credentials);
  if (person.secondStep === 'confirmEmail') {
    throw refusal({
      code: 'EMAIL_VERIFICATION_REQUIRED',
      title: 'Confirm your email address',
      message: 'Please confirm your email address before you log in.',
      challengeId: randomUUID(),
    });
  }
  if (person.secondStep === 'olderCode') {
    throw refusal({
      code: 'MFA_REQUIRED',
      title: 'Verify your account',
      message: 'We need to make sure that it is you.',
    });
  }
  if (person.secondStep === 'code') {
    if (!mfaCode) return secondStepOptions(person);
    oneTimeCodes(context.world).demand(person.id, LOG_IN, mfaReferenceId ?? '', mfaCode);
  }
  return signIn(context, person);
}

/** Signs somebody in. A deactivated account is back with the first log-in. */
export function signIn(context: RequestContext, person: Person) {
  person.state = 'active';
  takeInterestsOver(context, person.id);
  return { __typename: 'LoginSession' as const, id: person.id, ...context.sessions.start(person.id) };
}

export async function sendLogInCode(
  { world }: RequestContext,
  credentials: Credentials,
  channel: CodeChannel,
) {
  const person = await authenticate(world, credentials);
  const sent = oneTimeCodes(world).send(person, LOG_IN, channel);
  const { to } = sent;
  return {
    mfaReferenceId: sent.reference,
    mfaType: sent.channel,
    description: `We sent a code to ${sent.channel === 'PHONE' ? `your phone ending in ${to.slice(-4)}` : maskEmail(to)}.`,
  };
}

/** The second step of older versions: there the code completes the log-in by itself. */
export async function logInWithCode(
  context: RequestContext,
  credentials: Credentials,
  referenceId: string,
  code: string,
) {
  const person = await authenticate(context.world, credentials);
  oneTimeCodes(context.world).demand(person.id, LOG_IN, referenceId, code);
  return signIn(context, person);
}

function secondStepOptions({ email, phoneNumber, phoneVerified }: Person) {
  return {
    __typename: 'MfaOptions' as const,
    challengeId: randomUUID(),
    emailOption: { type: 'EMAIL' as const, redactedDisplayText: maskEmail(email) },
    phoneOption:
      phoneVerified && phoneNumber
        ? { type: 'PHONE' as const, redactedDisplayText: phoneNumber.slice(-4) }
        : null,
  };
}

/** "buyer@lindora.test" becomes "b••••@lindora.test". */
function maskEmail(email: string) {
  return email.replace(/^(.).*@/, '$1••••@');
}
