import type { ModularFeedInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import { searchAlerts } from '../search/searchAlerts';
import { type Cursor, readCursor } from './cursor';
import { readParameters } from './readParameters';

export interface FeedRequest {
  parameters: ReadonlyMap<string, string>;
  /** Absent for the first page. */
  cursor?: Cursor;
  /** Whether it is the feed of a search alert. */
  isOfAlert: boolean;
}

export function readFeedRequest(
  { searchParams, pageCursor }: ModularFeedInput,
  { world, requireUser }: RequestContext,
): FeedRequest {
  const given = readParameters(searchParams);
  const cursor = pageCursor ? readCursor(pageCursor) : undefined;
  if (pageCursor && !cursor) throw refusal(UNREADABLE_CURSOR);
  const alertId = given.get('aid');
  // An alert's feed is its search, with the place and filters of that time.
  const parameters = alertId ? searchAlerts(world).find(requireUser().id, alertId).parameters : given;
  return { parameters, cursor, isOfAlert: Boolean(alertId) };
}

const UNREADABLE_CURSOR = {
  code: 'UNKNOWN_CURSOR',
  title: 'Please start over',
  message: 'These results are no longer available. Refresh to see the latest.',
};
