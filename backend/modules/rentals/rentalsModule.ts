import type { RentalInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import type { BackendModule } from '../../module';
import { answerRentals } from './answerRentals';
import { findUnit, neighboursOf } from './buildings';
import { describeUnit } from './describeUnit';
import { floorPlanRoute } from './floorPlans';
import { requestAvailability } from './requestAvailability';
import { savedRentals } from './savedRentals';

const PAGE = 20;

export const rentalsModule: BackendModule = {
  name: 'rentals',
  resolvers: {
    Query: {
      rentals: (_, { input }, context) => answerRentals(input, context),
      rental: (_, { input }, context) => answerRental(input, context),
      savedRentals: (_, { input }, context) => {
        const { id } = context.requireUser();
        const below = Number(input?.pageCursor ?? Number.POSITIVE_INFINITY);
        const left = savedRentals(context.world)
          .of(id)
          .filter(({ order }) => order < below);
        const page = left.slice(0, PAGE);
        return {
          rentals: page.flatMap(({ unitId }) => {
            const unit = findUnit(unitId);
            return unit ? describeUnit(unit, context) : [];
          }),
          pageCursor: left.length > page.length ? String(page.at(-1)?.order) : null,
        };
      },
    },
    Mutation: {
      requestRentalAvailability: (_, { input }, context) => requestAvailability(input, context),
      saveRental: (_, { input: { unitId } }, { world, requireUser }) => {
        const { id } = requireUser();
        if (!findUnit(unitId)) throw notFound('This home is no longer for rent.');
        savedRentals(world).add(id, unitId);
        return { success: true };
      },
      removeSavedRental: (_, { input: { unitId } }, { world, requireUser }) => {
        savedRentals(world).remove(requireUser().id, unitId);
        return { success: true };
      },
    },
  },
  routes: [floorPlanRoute],
};

/** In place of a home that has gone, another one of the building answers for all that are left. */
function answerRental({ unitId, propertyId, additionalUnits }: RentalInput, context: RequestContext) {
  const asked = findUnit(unitId);
  if (!asked || asked.buildingId !== propertyId) throw notFound('This home is no longer for rent.');
  const neighbours = neighboursOf(asked);
  const hasGone = asked.state === 'GONE';
  const shown = hasGone ? neighbours.find(({ state }) => state === undefined) : asked;
  if (!shown) throw notFound('This home is no longer for rent.');
  const wanted = additionalUnits.flatMap((id) => neighbours.find((unit) => unit.id === id) ?? []);
  const others = (wanted.length > 0 ? wanted : neighbours).filter((unit) => unit !== shown);
  return {
    ...describeUnit(shown, context),
    isFanout: hasGone,
    additionalUnits: others.map((unit) => describeUnit(unit, context)),
  };
}
