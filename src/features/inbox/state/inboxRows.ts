import type { GetInboxAlertsQuery, InboxAlertFragment } from '@/graphql/generated/inbox';

/** A conversation, a notification, or all conversations about one listing. */
export type InboxAlert = InboxAlertFragment & { alertRows?: InboxAlertFragment[] | null };

export const ALERT_TYPE_NAME = 'Alert' satisfies InboxAlert['__typename'];

/** Stands where the list shows the pinned conversations. */
const pinnedSection = { __typename: undefined, type: 'pinned_section' } as const;

export type InboxRow = InboxAlert | typeof pinnedSection;

export const isAlert = (row: InboxRow): row is InboxAlert => row.__typename === ALERT_TYPE_NAME;

export const getRowKey = (row: InboxRow) => (isAlert(row) ? row.id : row.type);

export function createInboxRows({
  alerts,
  pinnedAlerts,
}: NonNullable<GetInboxAlertsQuery['inboxAlerts']>): InboxRow[] {
  return [...(pinnedAlerts?.length ? [pinnedSection] : []), ...(alerts ?? [])];
}
