import { useEffect, useState } from 'react';
import { AlertType } from '@/graphql/generated/schema';
import { getItem, setItem } from '@/state/storage/jsonStorage';

const INBOX_DISPLAY_OPTIONS = 'INBOX_DISPLAY_OPTIONS';

/** Grouping and order of the inbox, as option keys of the server. */
export interface InboxDisplayOptions {
  groupOption?: string;
  sortOption?: string;
}

const noOptions: InboxDisplayOptions = {};
const ignoreFailure = () => undefined;

interface State {
  options?: InboxDisplayOptions;
  /** The options before the last change. */
  before?: InboxDisplayOptions;
  isChanged: boolean;
}

/** How people want their messages listed, kept until they log out. Absent until it has been read. */
export function useInboxDisplayOptions(alertType: AlertType) {
  const isKept = alertType === AlertType.Inbox;
  const [{ options, isChanged }, setState] = useState<State>({ isChanged: false });

  useEffect(() => {
    if (!isKept) return;
    getItem(INBOX_DISPLAY_OPTIONS, noOptions)
      .catch(() => noOptions)
      .then((stored) => setState((state) => (state.options ? state : { options: stored, isChanged: false })));
  }, [isKept]);

  useEffect(() => {
    if (isChanged) setItem(INBOX_DISPLAY_OPTIONS, options).catch(ignoreFailure);
  }, [options, isChanged]);

  return {
    inboxDisplayOptions: isKept ? options : noOptions,
    updateDisplayOption: (name: keyof InboxDisplayOptions, value: string | undefined) =>
      setState(({ options: before }) => ({
        options: { ...before, [name]: value },
        before,
        isChanged: true,
      })),
    takeBackLastChange: () =>
      setState((state) => ({ options: state.before ?? state.options, isChanged: true })),
  };
}
