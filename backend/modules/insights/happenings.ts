import { format, startOfDay } from 'date-fns';
import type { World } from '../../world';
import { discussions } from '../chat/discussions';
import type { Listing } from '../listings/listing';
import { views } from '../listings/views';

/** What can happen to a listing, and when it did, in milliseconds. */
export const happenings = {
  listingsPosted: ({ posted }) => [posted],
  listingViews: (listing, world) => views(world).timesOf(listing),
  /** Engagements: only the first message of a conversation counts. */
  engagements: ({ listingId, sellerId }, world) =>
    discussions(world)
      .of(sellerId)
      .flatMap((discussion) =>
        discussion.listingId === listingId ? (discussion.messages[0]?.sent ?? []) : [],
      ),
  listingsSold: ({ sold }) => (sold === undefined ? [] : [sold]),
} satisfies Record<string, (listing: Listing, world: World) => number[]>;

export type Happening = keyof typeof happenings;

/** As "2026-03-07". */
export const nameDay = (time: number) => format(time, 'yyyy-MM-dd');

/** How many of the times lie on each day. */
export function countByDay(times: readonly number[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const time of times) counts.set(nameDay(time), (counts.get(nameDay(time)) ?? 0) + 1);
  return counts;
}

/** Each day from one time to another, as its noon: no clock's change moves that to another day. */
export function noonsBetween(from: number, to: number): Date[] {
  const days: Date[] = [];
  for (const day = startOfDay(from); day.getTime() <= to; day.setDate(day.getDate() + 1)) {
    days.push(new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12));
  }
  return days;
}
