import type { BackendModule } from '../../module';
import { worldState } from '../../world';
import { findZipcode } from '../location/geocoder';
import { home } from '../location/places';

interface Choices {
  doNotSellMyData?: boolean;
  doNotUsePPID?: boolean;
}

/** By person: what they don't want done with their data. */
const optOuts = worldState(() => new Map<number, Choices>(), 'optOuts');

/** One state whose law is in force, and one whose law is still to come. */
const lawOf = (stateCode: string, effectiveDate: string) => ({
  key: stateCode,
  values: { stateCode, rightToOptOutOfSales: { effectiveDate } },
});

/** What people may forbid, and where they have a right to it. */
export const privacyModule: BackendModule = {
  name: 'privacy',
  resolvers: {
    Query: {
      userFlagDoNotSellMyData: (_, __, { world, requireUser }) => ({
        active: optOuts(world).get(requireUser().id)?.doNotSellMyData ?? false,
      }),
      userFlagDoNotUsePPID: (_, __, { world, requireUser }) => ({
        active: optOuts(world).get(requireUser().id)?.doNotUsePPID ?? false,
      }),
      privacyStateDetails: (_, __, { world }) => ({
        privacyStates: [
          lawOf(home.state, '2020-01-01T00:00:00Z'),
          lawOf('MO', new Date(world.clock.fromNow({ days: 365 })).toISOString()),
        ],
      }),
      /** The caller's own state, whomever the request names. */
      userLocationWithId: (_, __, { requireUser }) => ({ state: findZipcode(requireUser().zipcode)?.state }),
    },
    Mutation: {
      setUserFlagDoNotSellMyData: (_, { input }, { world, requireUser }) => {
        const { id } = requireUser();
        optOuts(world).set(id, { ...optOuts(world).get(id), doNotSellMyData: input.active });
        return { active: input.active };
      },
      setUserFlagDoNotUsePPID: (_, { input }, { world, requireUser }) => {
        const { id } = requireUser();
        optOuts(world).set(id, { ...optOuts(world).get(id), doNotUsePPID: input.active });
        return { active: input.active };
      },
    },
  },
};
