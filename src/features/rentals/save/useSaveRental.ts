import { useApolloClient } from '@apollo/client/react';
import { useAfterSignIn } from '@/domain/alerts/useAfterSignIn';
import { usePresentError } from '@/frame/usePresentError';
import { useRemoveSavedRentalMutation, useSaveRentalMutation } from '@/graphql/generated/rentals';
import type { Rental } from '../Rental';
import { updateRentalUnitInCache } from './updateRentalUnitInCache';

const turns = new Map<string, Promise<unknown>>();

/** Sent side by side, a save and its removal could arrive in the wrong order. */
function inTurn(id: string, send: () => Promise<unknown>): Promise<unknown> {
  const turn = (turns.get(id) ?? Promise.resolve()).then(send, send);
  turns.set(id, turn);
  return turn;
}

let changes = 0;

/** Puts homes aside and back. Both promises reject once the person has been told of the failure. */
export function useSaveRental() {
  const { cache } = useApolloClient();
  const presentError = usePresentError();
  const afterSignIn = useAfterSignIn();
  const [save] = useSaveRentalMutation();
  const [remove] = useRemoveSavedRentalMutation();

  async function change({ id, property }: Rental, saved: boolean) {
    const send = saved ? save : remove;
    const update = updateRentalUnitInCache({ id, saved });
    // The heart follows each tap at once, also while an earlier one is still on its way.
    changes += 1;
    const layer = `saved rental ${changes}`;
    cache.recordOptimisticTransaction(update, layer);
    try {
      await inTurn(id, () =>
        send({ variables: { input: { unitId: id, propertyId: property?.id } }, update }),
      );
    } catch (error) {
      presentError({ error });
      throw error;
    } finally {
      cache.removeOptimistic(layer);
    }
  }

  return {
    saveRentalRecord: (rental: Rental) => afterSignIn(() => change(rental, true)),
    removeRentalRecord: (rental: Rental) => change(rental, false),
  };
}
