import type { SearchParam } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { isArchived, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { wasPromoted } from '../promotions/promotions';
import { isPostedWithin } from './postDates';

const PAGE = 20;

/**
 * A page of what the caller sells. Its cursor is the place of the last entry in time: the entry itself may be archived
 * before the next page is asked for.
 */
export function findOwnListings(
  filters: readonly SearchParam[] | null | undefined,
  cursor: string | null | undefined,
  { world, requireUser }: RequestContext,
) {
  const read = (name: string) => filters?.find(({ key }) => key === name)?.value ?? '';
  const words = read('query').trim().toLowerCase();
  const wantsArchived = read('status') === 'archived';
  const now = world.clock.now();
  const found = listings(world)
    .of(requireUser().id)
    .filter((listing) => listing.state !== 'DELETED' && isArchived(listing) === wantsArchived)
    .filter(({ title }) => title.toLowerCase().includes(words))
    .filter(({ posted }) => isPostedWithin(read('post_date'), posted, now))
    .sort(newestFirst);
  const rest = cursor ? found.filter((listing) => newestFirst(listing, readCursor(cursor)) > 0) : found;
  const page = rest.slice(0, PAGE);
  const last = rest.length > PAGE ? page.at(-1) : undefined;
  const hasPromotedListings = found.some((listing) => wasPromoted(listing, world));
  return { listings: page, hasPromotedListings, nextPageCursor: last && `${last.posted}-${last.id}` };
}

type Place = Pick<Listing, 'posted' | 'id'>;

const newestFirst = (a: Place, b: Place) => b.posted - a.posted || b.id - a.id;

function readCursor(cursor: string): Place {
  const [posted = 0, id = 0] = cursor.split('-').map(Number);
  return { posted, id };
}
