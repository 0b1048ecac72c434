import { FeedContentType } from '@/config/FeedContentType';
import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import type { SearchParam } from '@/graphql/generated/schema';
import { notFound, refusal } from '../../errors';
import { type World, worldState } from '../../world';
import { findCategory } from '../categories/categoryTree';
import { describeNarrowing } from '../feed/filters';
import { readParameters } from '../feed/readParameters';
import { readSearchRequest } from '../feed/searchRequest';
import { asksForJobs } from '../jobs/asksForJobs';
import { listings } from '../listings/listings';

interface Alert {
  id: string;
  ownerId: number;
  parameters: ReadonlyMap<string, string>;
  /** The alert tells of items similar to this one, not of what a search finds. */
  similarTo?: number;
}

const MOST = 20;

/** An item that the buyer has an alert for; a notification leads to the things like it. */
export const WATCHED_BY_BUYER = 'Road bike, 56 cm, serviced in spring';

/** Parameters that tell one request from the next, not one search from another; the keyword is "q". */
const PASSING = new Set([
  'searchSessionId',
  'page_cursor',
  'userSearchId',
  'QUERY_SOURCE',
  'SOURCE',
  's',
  'limit',
]);

/** Searches and items that tell their owner of new items like them. */
class SearchAlerts {
  private alerts: Alert[] = [];
  private lastId = 0;

  constructor(world: World) {
    const listing = listings(world)
      .all()
      .find(({ title }) => title === WATCHED_BY_BUYER);
    if (listing) this.createForItem(world.people.named('buyer').id, listing.id, []);
  }

  of(ownerId: number): Alert[] {
    return this.alerts.filter((alert) => alert.ownerId === ownerId);
  }

  /** The owner's alert; those of others lead nowhere. */
  find(ownerId: number, id: string): Alert {
    const alert = this.of(ownerId).find((one) => one.id === id);
    if (!alert) throw notFound('This alert no longer exists.');
    return alert;
  }

  findForItem(ownerId: number, itemId: number): Alert | undefined {
    return this.of(ownerId).find(({ similarTo }) => similarTo === itemId);
  }

  /** The alert for this very search, and how many there are for searches. */
  describe(ownerId: number, parameters: ReadonlyMap<string, string>) {
    const own = this.of(ownerId).filter(({ similarTo }) => similarTo === undefined);
    const same = own.find((alert) => searchKey(alert.parameters) === searchKey(parameters));
    return { alertId: same?.id ?? null, alertCount: own.length };
  }

  create(ownerId: number, searchParams: readonly SearchParam[]): string {
    const parameters = readParameters(searchParams);
    const { alertId, alertCount } = this.describe(ownerId, parameters);
    if (alertId) throw refusal(EXISTS);
    if (alertCount >= MOST) throw refusal(TOO_MANY);
    return this.add({ ownerId, parameters });
  }

  createForItem(ownerId: number, itemId: number, searchParams: readonly SearchParam[]): string {
    if (this.findForItem(ownerId, itemId)) throw refusal(EXISTS_FOR_ITEM);
    if (this.of(ownerId).filter(({ similarTo }) => similarTo).length >= MOST) throw refusal(TOO_MANY_ITEMS);
    const parameters = readParameters(searchParams);
    return this.add({ ownerId, parameters, similarTo: itemId });
  }

  /** What the app has set because an item was saved; an alert that people have set themselves stays. */
  deleteSetBySaving(ownerId: number, itemId: number) {
    const alert = this.findForItem(ownerId, itemId);
    if (alert?.parameters.get('actor') === 'system') this.delete(ownerId, alert.id);
  }

  private add(alert: Omit<Alert, 'id'>) {
    this.lastId += 1;
    const id = String(this.lastId);
    this.alerts.push({ ...alert, id });
    return id;
  }

  /** Deletes an alert of this owner; somebody else's stays, as if it weren't there. */
  delete(ownerId: number, id: string) {
    this.alerts = this.alerts.filter((alert) => alert.id !== id || alert.ownerId !== ownerId);
  }
}

/** Refused search alerts, which the app tells apart by their titles. */
const EXISTS = {
  code: 'SEARCH_ALERT_EXISTS',
  title: 'Alert already exists',
  message: 'You already get alerts for this search.',
};
const TOO_MANY = {
  code: 'SEARCH_ALERT_LIMIT',
  title: 'Search alert limit exceeded',
  message: `You can have up to ${MOST} search alerts.`,
};

/** Refused alerts for similar items, which the app tells apart by their messages. */
const EXISTS_FOR_ITEM = {
  code: 'SAVED_SEARCH_EXISTS',
  title: 'Already set',
  message: 'Saved search already exists',
};
const TOO_MANY_ITEMS = {
  code: 'SAVED_SEARCH_LIMIT',
  title: 'Too many alerts',
  message: 'You have exceeded the limit for alerts, please delete older alerts',
};

export const isForSimilarItems = (searchParams: readonly SearchParam[]) =>
  searchParams.some(({ key, value }) => key === 'QUERY_SOURCE' && value === FeedContentType.SimilarListing);

/** A search for jobs is another one than that for things of the same name. */
const searchKey = (parameters: ReadonlyMap<string, string>) =>
  JSON.stringify([
    asksForJobs(parameters),
    ...[...parameters].filter(([key, value]) => value && !PASSING.has(key)).sort(),
  ]);

export const searchAlerts = worldState((world) => new SearchAlerts(world), 'searchAlerts');

/** Filters are joined by commas, at which the app takes them apart. */
export function describeAlert({ id, parameters }: Alert, world: World) {
  const isForJobs = asksForJobs(parameters);
  const category = isForJobs
    ? JobsCategoryMap[parameters.get('JOB_DISCIPLINE') ?? '']
    : findCategory(parameters.get('cid') ?? '');
  const request = readSearchRequest(parameters, listings(world));
  return {
    alertId: id,
    query: parameters.get('query') || parameters.get('q') || null,
    filters: [category?.label ?? [], ...(isForJobs ? [] : describeNarrowing(request))].flat().join(','),
    vertical: isForJobs ? 'JOBS' : null,
  };
}
