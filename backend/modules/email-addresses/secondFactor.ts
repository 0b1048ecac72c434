import { toNationalNumber } from '@/config/format/phone';
import type { MultifactorHeaderInfo } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { Setting } from '../../dev/setting';
import { refusal } from '../../errors';
import { type CodeChannel, oneTimeCodes } from '../../session/oneTimeCodes';

const PURPOSE = 'confirm a change';

export const secondFactor: Setting = {
  id: 'second-factor',
  label: 'A new email address, card or bank account takes a code',
  options: ['For people whose log-in takes one', 'For everybody'],
};

/** Codes are only demanded from people with a phone number: others couldn't get one on either way. */
export function demandSecondFactor(
  { world, requireUser }: RequestContext,
  proof: MultifactorHeaderInfo | null | undefined,
  change: string,
) {
  const { id, phoneNumber, secondStep } = requireUser();
  if (!phoneNumber || (secondStep !== 'code' && world.setting(secondFactor) !== 'For everybody')) return;
  if (!proof) {
    throw refusal({
      code: 'OTP_CHALLENGE',
      title: 'Verify your account',
      message: 'We need to make sure that it is you.',
    });
  }
  oneTimeCodes(world).demand(id, PURPOSE, proof.mfaReferenceId ?? '', proof.otp ?? '', change);
}

export function sendToPhone(context: RequestContext) {
  if (!context.requireUser().phoneVerified) {
    throw refusal({
      code: 'PHONE_VERIFICATION_REQUIRED',
      title: 'No confirmed phone number',
      message: 'We can’t send a code to your phone. Please verify another way.',
    });
  }
  return send(context, 'PHONE');
}

/** Sends the code by mail. Knowing the phone number takes the place of having the phone. */
export function sendToMailbox(context: RequestContext, phoneNumber: string) {
  if (toNationalNumber(phoneNumber) !== context.requireUser().phoneNumber) {
    throw refusal({
      code: 'INVALID_PHONE_NUMBER',
      title: 'Another number',
      message: 'This isn’t the phone number of your account.',
    });
  }
  return send(context, 'EMAIL');
}

function send({ world, requireUser }: RequestContext, wanted: CodeChannel) {
  const caller = requireUser();
  const { reference, channel } = oneTimeCodes(world).send(caller, PURPOSE, wanted);
  return { userId: String(caller.id), mfaType: channel, mfaReferenceId: reference };
}
