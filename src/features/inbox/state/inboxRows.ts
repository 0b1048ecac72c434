import type { GetInboxAlertsQuery, InboxAlertFragment } from '@/graphql/generated/inbox-alerts';

/** A conversation, a notification, or all conversations about one listing. */
export type InboxAlert = InboxAlertFragment & { alertRows?: InboxAlertFragment[] | null };

export const ALERT_TYPE_NAME = 'Alert' satisfies InboxAlert['__typename'];

/** Row that stands for the section of pinned conversations. */
const pinnedSection = { __typename: undefined, type: 'pinned_section' } as const;

type InboxAnswer = NonNullable<GetInboxAlertsQuery['inboxAlerts']>;

export type InboxAdRow = NonNullable<InboxAnswer['ads']>[number];

export type InboxRow = InboxAlert | typeof pinnedSection | InboxAdRow;

export const isAlert = (row: InboxRow): row is InboxAlert => row.__typename === ALERT_TYPE_NAME;

export const BING_AD_TYPE_NAME = 'BingAd' satisfies InboxAdRow['__typename'];
export const GOOGLE_AD_TYPE_NAME = 'GoogleDisplayAd' satisfies InboxAdRow['__typename'];

export const isAdRow = (row: InboxRow): row is InboxAdRow =>
  row.__typename === BING_AD_TYPE_NAME || row.__typename === GOOGLE_AD_TYPE_NAME;

/** Rows of one type may take each other's views. */
export const getRowType = (row: InboxRow) => (isAdRow(row) ? row.__typename : row.type);

export const getRowKey = (row: InboxRow) => {
  if (isAdRow(row)) return `ad-${row.ldAdId}`;
  return isAlert(row) ? row.id : row.type;
};

/** Number of conversations before each ad. */
const ROWS_BEFORE_AD = 4;

export function createInboxRows({ alerts, pinnedAlerts, ads }: InboxAnswer): InboxRow[] {
  const rows = (alerts ?? []).flatMap((alert, index): InboxRow[] => {
    const ad = (index + 1) % ROWS_BEFORE_AD === 0 && ads?.[(index + 1) / ROWS_BEFORE_AD - 1];
    return ad ? [alert, ad] : [alert];
  });
  return [...(pinnedAlerts?.length ? [pinnedSection] : []), ...rows];
}
