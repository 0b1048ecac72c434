import { useInboxState } from '../state/InboxStateContext';

/**
 * Where the inbox keeps its actions. While rows are chosen they stay in reach above the list; otherwise they scroll away
 * with it, beside the heading of the conversations that they are about.
 */
export function useActionBarPlace(): 'aboveList' | 'inHeader' | 'underAll' {
  const { isEditing, inboxPinnedAlerts } = useInboxState();
  if (isEditing) return 'aboveList';
  return inboxPinnedAlerts?.length ? 'underAll' : 'inHeader';
}
