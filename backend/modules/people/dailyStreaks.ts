import { isSameDay, startOfDay, subDays } from 'date-fns';
import { type World, worldState } from '../../world';

interface Visits {
  /** The last day on which somebody was here, in milliseconds. */
  day: number;
  inARow: number;
}

const visits = worldState((world) => {
  const yesterday = startOfDay(world.clock.ago({ days: 1 })).getTime();
  return new Map<number, Visits>([[world.people.named('buyer').id, { day: yesterday, inARow: 4 }]]);
}, 'dailyStreaks');

/** On how many days in a row somebody has been here. They are here whenever their app asks; one day alone is no streak. */
export function countDailyStreak(userId: number, world: World) {
  const now = world.clock.now();
  const known = visits(world).get(userId);
  const isCounted = known && isSameDay(known.day, now);
  if (!isCounted) {
    const goesOn = known && isSameDay(known.day, subDays(now, 1));
    visits(world).set(userId, { day: startOfDay(now).getTime(), inARow: goesOn ? known.inARow + 1 : 1 });
  }
  const { inARow = 0 } = visits(world).get(userId) ?? {};
  return inARow > 1 ? inARow : 0;
}
