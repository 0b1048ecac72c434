import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useAppState } from '@/platform/device/appState';
import { useInboxState } from './state/InboxStateContext';

interface InboxLifecycle {
  /** Name of the realtime message that tells of something new in the list. */
  ablyMessage: string;
  routeName: string;
}

/** Follows what happens to the list elsewhere, for as long as somebody looks at it without choosing rows. */
export function useInboxLifecycle({ ablyMessage, routeName }: InboxLifecycle) {
  useScreenEvents(routeName);
  const { isEditing, refetchInbox } = useInboxState();
  const { connected, subscribe } = useRealtimeConnection();
  const isFocused = useIsFocused();
  const isWatched = useAppState() === 'active' && isFocused && !isEditing;

  // Changes are missed while there is no connection.
  const wasConnected = useRef(connected);
  const catchUp = useEffectEvent(() => {
    if (connected && !wasConnected.current && isWatched) refetchInbox();
    wasConnected.current = connected;
  });
  useEffect(() => catchUp(), [connected]);

  useEffect(() => {
    if (!isWatched) return undefined;
    const subscription = subscribe(({ name }) => {
      // Alerts read or deleted on another device would contradict the badges.
      if (name === ablyMessage || name === ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE) refetchInbox();
    });
    return () => subscription.unsubscribe();
  }, [isWatched, ablyMessage, subscribe, refetchInbox]);
}
