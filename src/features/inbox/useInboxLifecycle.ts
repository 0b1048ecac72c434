import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useAppState } from '@/platform/appState';
import { useInboxState } from './state/InboxStateContext';

interface InboxLifecycle {
  /** Tells of something new in the list. */
  ablyMessage: string;
  routeName: string;
}

/** Keeps the list fresh for as long as somebody looks at it, but still while he chooses rows. */
export function useInboxLifecycle({ ablyMessage, routeName }: InboxLifecycle) {
  useScreenEvents(routeName);
  const { isEditing, inboxInitialLoading, refetchInbox } = useInboxState();
  const { connected, subscribe } = useRealtimeConnection();
  const isFocused = useIsFocused();
  const isWatched = useAppState() === 'active' && isFocused && !isEditing;

  const refresh = useEffectEvent(() => {
    refetchInbox().catch(() => undefined);
  });

  const catchUp = useEffectEvent(() => {
    if (isWatched && !inboxInitialLoading) refresh();
  });
  useEffect(() => catchUp(), [isWatched]);
  useEffect(() => {
    if (connected) catchUp();
  }, [connected]);

  useEffect(() => {
    if (!isWatched) return undefined;
    const subscription = subscribe(({ name }) => {
      // What another device has read or deleted would contradict the badges.
      if (name === ablyMessage || name === ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE) refresh();
    });
    return () => subscription.unsubscribe();
  }, [isWatched, ablyMessage, subscribe]);
}
