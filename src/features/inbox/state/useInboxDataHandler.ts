import { useSharedList } from '@/frame/useSharedList';
import { GetInboxAlertsDocument } from '@/graphql/generated/inbox-alerts';
import type { AlertType, InboxAlertsInput } from '@/graphql/generated/schema';
import { useIsLoggedIn } from '@/state/session/session';
import type { InboxDisplayOptions } from './useInboxDisplayOptions';

export type InboxFilters = InboxAlertsInput['filters'];

interface InboxList {
  type: AlertType;
  filters: InboxFilters;
  /** Display options, absent until they are known. */
  options: InboxDisplayOptions | undefined;
  /** Rows keep their places while some of them are chosen. */
  isEditing: boolean;
  onChangeFailed: () => void;
}

/** One list of the inbox, all of it in one answer. */
export function useInboxDataHandler({ type, filters, options, isEditing, onChangeFailed }: InboxList) {
  const isLoggedIn = useIsLoggedIn();
  const groupOptionKey = options?.groupOption;
  const input: InboxAlertsInput = {
    type,
    groupOptionKey,
    // The sort order doesn't apply to groups, which have an order of their own.
    sortOptionKey: groupOptionKey ? undefined : options?.sortOption,
    filters,
  };
  return useSharedList(GetInboxAlertsDocument, {
    variables: { input },
    skip: !isLoggedIn || !options,
    isPaused: isEditing,
    onChangeFailed,
  });
}
