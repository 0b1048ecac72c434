import { randomUUID } from 'node:crypto';
import type { ModularFeedInput, SearchParam } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { pageOf } from '../../graphql/pageOf';
import { selectionList } from '../feed/filterFields';
import { readParameters } from '../feed/readParameters';
import { distanceInMiles } from '../location/geocoder';
import { readSearchPlace } from '../location/readSearchPlace';
import { isHiddenFrom } from '../relations/relations';
import { fitsTyped } from '../search/words';
import { describeEvent, describeOwnEvent } from './describeEvent';
import { hasEnded, type TownEvent } from './event';
import { CATEGORIES, isChoice } from './eventChoices';
import { events } from './events';
import { dayIn } from './timeZones';

const REACH = 60;
const DAY = 86_400_000;

const WHEN = 'event_date';
const TYPE = 'event_type';
const FREE = 'event_free';
const STATUS = 'status';

const PERIODS = { today: 'Today', week: 'Next 7 days', month: 'Next 30 days' };
const PERIOD_DAYS = { today: 0, week: 7, month: 30 };
const STATES = { ACTIVE: 'Active', INACTIVE: 'Ended' };

/** Upcoming events near the place, the soonest first. */
export function answerEventFeed({ searchParams, pageCursor }: ModularFeedInput, context: RequestContext) {
  const { world, caller } = context;
  const params = readParameters(searchParams);
  const place = readSearchPlace(searchParams);
  const types = (params.get(TYPE) ?? '').split(',').filter(Boolean);
  const period = params.get(WHEN) ?? '';
  const isFree = params.get(FREE) === 'true';
  const keyword = params.get('q')?.trim() ?? '';
  const found = [...events(world).values()]
    .filter(
      (event) =>
        !hasEnded(event, world) &&
        !isHiddenFrom(caller, event.ownerId, world) &&
        distanceInMiles(placeOf(event), place) <= REACH &&
        (types.length === 0 || event.categoryIds.some((id) => types.includes(id))) &&
        (!isFree || event.price === '0') &&
        isWithin(event, period, world.clock.now()) &&
        matches(event, keyword),
    )
    .sort((a, b) => a.starts - b.starts);
  const { page, nextPageCursor } = pageOf(found, pageCursor, ({ id }) => id);
  const sessionId = randomUUID();
  return {
    looseTiles: page.map((event) => ({
      __typename: 'ModularFeedTileLocalEvent' as const,
      tileId: event.id,
      tileType: 'LOCAL_EVENT' as const,
      localEvent: describeEvent(event, context),
    })),
    modules: [],
    filters: [
      selectionList({
        targetName: WHEN,
        title: 'Date',
        shortcut: { shortcutLabel: 'Date', shortcutRank: 1 },
        options: Object.entries(PERIODS),
        selected: [period].filter(Boolean),
      }),
      selectionList({
        targetName: TYPE,
        type: 'MULTI_SELECTION_LIST',
        title: 'Event type',
        shortcut: { shortcutLabel: 'Event type', shortcutRank: 2 },
        options: Object.entries(CATEGORIES),
        selected: types,
      }),
      selectionList({
        targetName: FREE,
        title: 'Free',
        shortcut: { shortcutLabel: 'Free', shortcutRank: 3 },
        options: [['true', 'Free']],
        selected: isFree ? ['true'] : [],
      }),
    ],
    query: keyword ? { originalQuery: keyword, appliedQuery: keyword } : null,
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: nextPageCursor,
  };
}

/** The caller's own events, the latest first. */
export function answerOwnEvents(given: readonly SearchParam[] | null | undefined, context: RequestContext) {
  const { id: callerId } = context.requireUser();
  const params = readParameters(given);
  const status = params.get(STATUS);
  const own = [...events(context.world).values()]
    .filter(({ ownerId }) => ownerId === callerId)
    .sort((a, b) => b.posted - a.posted)
    .map((event) => describeOwnEvent(event, context))
    .filter((event) => !status || event.status === status);
  const { page, nextPageCursor } = pageOf(own, params.get('page_cursor'), ({ id }) => id);
  return {
    events: page,
    filters: [
      selectionList({
        targetName: STATUS,
        title: 'Status',
        shortcut: { shortcutLabel: 'Status', shortcutRank: 1 },
        options: Object.entries(STATES),
        selected: status ? [status] : [],
      }),
    ],
    pageCursor: nextPageCursor,
  };
}

const placeOf = ({ place }: TownEvent) => ({
  latitude: Number(place.latitude),
  longitude: Number(place.longitude),
});

function isWithin({ starts, timeZone }: TownEvent, period: string, now: number) {
  if (!isChoice(PERIOD_DAYS, period)) return true;
  return dayIn(timeZone, starts) <= dayIn(timeZone, now + PERIOD_DAYS[period] * DAY);
}

function matches({ title, description, categoryIds, place }: TownEvent, keyword: string) {
  const types = categoryIds.map((id) => (isChoice(CATEGORIES, id) ? CATEGORIES[id] : ''));
  return fitsTyped([title, description, place.city, ...types].join(' '), keyword);
}
