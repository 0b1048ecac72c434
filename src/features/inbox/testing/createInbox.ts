import { answerQuery } from '@/data/testing/answerQuery';
import { GetInboxAlertsDocument } from '@/graphql/generated/inbox-alerts';
import type { InboxAlertsInput } from '@/graphql/generated/schema';

interface Entry {
  id: string;
  title: string;
  read: boolean;
  pinned?: boolean;
}

const MINUTE = 60_000;

/** Somebody's inbox on a server that keeps it. */
export function createInbox(...entries: readonly Entry[]) {
  let rows = [...entries];
  const alertOf = ({ id, ...entry }: Entry, index: number) => ({
    ...entry,
    id,
    type: 'message',
    objectId: `discussion-${id}`,
    notificationText: `Hello from ${entry.title}`,
    dateAdded: new Date(Date.now() - (index + 1) * MINUTE).toISOString(),
    contentThumbnails: [],
  });
  return {
    has: (id: string) => rows.some((row) => row.id === id),
    /** The conversation comes up with a new message. */
    receive(id: string) {
      const row = rows.find((one) => one.id === id);
      if (row) rows = [{ ...row, read: false }, ...rows.filter((one) => one !== row)];
    },
    mark(ids: readonly string[], read: boolean) {
      rows = rows.map((row) => (ids.includes(row.id) ? { ...row, read } : row));
      return true;
    },
    remove(ids: readonly string[]) {
      rows = rows.filter(({ id }) => !ids.includes(id));
      return true;
    },
    answer(input: InboxAlertsInput) {
      const isGrouped = input.groupOptionKey === 'listing';
      return answerQuery(
        GetInboxAlertsDocument,
        {
          inboxAlerts: {
            alerts: rows.filter(({ pinned }) => !pinned).map(alertOf),
            pinnedAlerts: rows.filter(({ pinned }) => pinned).map(alertOf),
            groupOptions: [{ optionKey: 'listing', label: 'Group by listing', isSelected: isGrouped }],
            sortOptions: ['newest', 'oldest'].map((optionKey) => ({
              optionKey,
              label: optionKey,
              isSelected: optionKey === (input.sortOptionKey ?? 'newest'),
            })),
          },
        },
        { input },
      );
    },
  };
}
