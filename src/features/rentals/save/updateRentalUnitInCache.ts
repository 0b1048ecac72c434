import type { ApolloCache } from '@apollo/client/cache';
import { GetSavedRentalsDocument } from '@/graphql/generated/rentals';
import type { Rental } from '../Rental';

/** Has every screen show whether the home is saved. One that isn't any more leaves the list of saved ones. */
export const updateRentalUnitInCache =
  ({ id, saved }: Pick<Rental, 'id' | 'saved'>) =>
  (cache: ApolloCache) => {
    if (!saved) {
      cache.updateQuery(
        { query: GetSavedRentalsDocument },
        (known) =>
          known?.savedRentals && {
            ...known,
            savedRentals: {
              ...known.savedRentals,
              rentals: known.savedRentals.rentals?.filter((rental) => rental.id !== id) ?? null,
            },
          },
      );
    }
    cache.modify({
      id: cache.identify({ __typename: 'RentalUnit', id }),
      fields: { saved: () => Boolean(saved) },
    });
  };
