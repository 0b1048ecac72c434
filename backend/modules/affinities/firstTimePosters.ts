import { type World, worldState } from '../../world';
import { listings } from '../listings/listings';

/** When people were made new to posting again, by person. */
const resets = worldState(() => new Map<number, number>());

export const askToExplainPosting = (world: World, personId: number) =>
  resets(world).set(personId, world.clock.now());

/** Whether somebody was made new to posting again, and has posted nothing since. */
export function isFirstTimePoster(world: World, personId: number) {
  const reset = resets(world).get(personId);
  if (reset === undefined) return false;
  return !listings(world)
    .all()
    .some(({ sellerId, posted }) => sellerId === personId && posted >= reset);
}
