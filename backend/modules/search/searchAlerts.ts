import type { SearchParam } from '@/graphql/generated/schema';
import { refusal } from '../../errors';
import { worldState } from '../../world';
import { findCategory } from '../categories/categoryTree';

interface Alert {
  id: string;
  ownerId: number;
  parameters: ReadonlyMap<string, string>;
}

const MOST = 20;

/** They tell one request from the next, not one search from another; the keyword stands under "q". */
const PASSING = new Set([
  'searchSessionId',
  'page_cursor',
  'userSearchId',
  'QUERY_SOURCE',
  'SOURCE',
  's',
  'limit',
]);

/** Searches that tell their owner of new items. */
class SearchAlerts {
  private alerts: Alert[] = [];
  private lastId = 0;

  of(ownerId: number): Alert[] {
    return this.alerts.filter((alert) => alert.ownerId === ownerId);
  }

  /** The alert for this very search, and how many there are in all. */
  describe(ownerId: number, parameters: ReadonlyMap<string, string>) {
    const own = this.of(ownerId);
    const same = own.find((alert) => searchKey(alert.parameters) === searchKey(parameters));
    return { alertId: same?.id ?? null, alertCount: own.length };
  }

  create(ownerId: number, searchParams: readonly SearchParam[]): string {
    const parameters = new Map(searchParams.map(({ key, value }) => [key, value ?? '']));
    const { alertId, alertCount } = this.describe(ownerId, parameters);
    if (alertId) throw refusal(EXISTS);
    if (alertCount >= MOST) throw refusal(TOO_MANY);
    this.lastId += 1;
    const id = String(this.lastId);
    this.alerts.push({ id, ownerId, parameters });
    return id;
  }

  /** Somebody else's alert stays, as if it weren't there. */
  delete(ownerId: number, id: string) {
    this.alerts = this.alerts.filter((alert) => alert.id !== id || alert.ownerId !== ownerId);
  }
}

/** The app tells these two apart by their titles. */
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

const searchKey = (parameters: ReadonlyMap<string, string>) =>
  JSON.stringify([...parameters].filter(([key, value]) => value && !PASSING.has(key)).sort());

export const searchAlerts = worldState(() => new SearchAlerts(), 'searchAlerts');

export const describeAlert = ({ id, parameters }: Alert) => ({
  alertId: id,
  query: parameters.get('query') || parameters.get('q') || null,
  filters: findCategory(parameters.get('cid') ?? '')?.label ?? '',
});
