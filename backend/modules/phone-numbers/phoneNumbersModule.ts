import { refusal } from '../../errors';
import type { BackendModule } from '../../module';
import { challenges } from '../../session/challenges';
import { oneTimeCodes, wrongCode } from '../../session/oneTimeCodes';

const UNITED_STATES = 1;

/** A code counts only for the number that it was sent to. */
const purposeFor = (phoneNumber: string) => `confirm ${phoneNumber}`;

/** A person's phone number changes once they have shown that it is theirs. */
export const phoneNumbersModule: BackendModule = {
  name: 'phone-numbers',
  resolvers: {
    Mutation: {
      changePhoneNumber: (_, { phoneNumber, countryCode }, { world, requireUser }) => {
        const { id } = requireUser();
        if (countryCode !== UNITED_STATES || !/^[2-9]\d{9}$/.test(phoneNumber)) {
          throw refusal({
            code: 'INVALID_PHONE_NUMBER',
            title: 'Unable to send a code',
            message: 'Please provide a valid phone number.',
          });
        }
        const { reference } = oneTimeCodes(world).sendTo(id, purposeFor(phoneNumber), 'PHONE', phoneNumber);
        return { referenceId: reference };
      },

      changePhoneNumberConfirm: (_, { phoneNumber, otp, referenceId, challengeId }, context) => {
        const { world } = context;
        const person = context.requireUser();
        const purpose = purposeFor(phoneNumber);
        const result = oneTimeCodes(world).check(person.id, purpose, referenceId, otp, challengeId ?? '');
        if (result !== 'right') {
          // The code is used up if the answer to the first try got lost.
          if (!challengeId && person.phoneVerified && person.phoneNumber === phoneNumber) return true;
          throw wrongCode();
        }
        Object.assign(person, { phoneNumber, phoneVerified: true });
        if (challengeId) challenges(world).solve(challengeId, person.id);
        return true;
      },
    },
  },
};
