import { randomUUID } from 'node:crypto';
import { refusal } from '../../errors';
import type { BackendModule } from '../../module';
import { ownOnly } from '../../people/ownOnly';
import { CHECK_SECONDS, identityChecks, identityStatusOf } from './identityChecks';

/** Official documents, which show that people are who they say. */
export const identityModule: BackendModule = {
  name: 'identity',
  resolvers: {
    Query: {
      certaloApplication: (_, __, { world, requireUser }) => {
        const { id } = requireUser();
        const applicantId = randomUUID();
        const submitted = identityChecks(world).get(id)?.submitted;
        identityChecks(world).set(id, { applicantId, submitted });
        return { applicantId, sdkToken: randomUUID() };
      },
    },
    Mutation: {
      submitCertaloVerification: (_, { token, userAcceptedToS }, { world, requireUser }) => {
        const caller = requireUser();
        const check = identityChecks(world).get(caller.id);
        if (check?.applicantId !== token || !userAcceptedToS) {
          throw refusal({
            code: 'UNKNOWN_APPLICANT',
            title: 'ID not verified',
            message: 'We have no photos of yours. Please take them again.',
          });
        }
        if (check.submitted !== undefined) return true;
        check.submitted = world.clock.now();
        world.later(CHECK_SECONDS * 1000, () =>
          world.outbox.send({
            to: caller.email,
            subject: 'You are CertaloVerified',
            text: 'Others now see on your profile that your identity has been checked.',
          }),
        );
        return true;
      },
    },
    UserProfile: {
      isCertaloVerified: (person, _, { world }) => identityStatusOf(person, world) === 'CERTALO_VERIFIED',
      certaloVerificationStatus: (person, args, context) =>
        ownOnly(() => identityStatusOf(person, context.world))(person, args, context),
    },
  },
};
