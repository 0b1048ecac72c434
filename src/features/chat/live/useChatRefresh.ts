import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useAppStateActive } from '@/platform/appState';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Loads the conversation when its screen is shown, and whenever messages may have been missed. */
export function useChatRefresh() {
  const { error, onRefetch } = useDiscussionData();
  const { connected } = useRealtimeConnection();

  const refresh = useEffectEvent(() => {
    onRefetch(true);
  });
  // An effect with another identity would run at every render.
  useFocusEffect(useCallback(() => refresh(), []));

  const catchUp = useEffectEvent(() => {
    if (!error) onRefetch(true);
  });
  useAppStateActive(() => catchUp());
  const wasConnected = useRef(connected);
  useEffect(() => {
    if (connected && !wasConnected.current) catchUp();
    wasConnected.current = connected;
  }, [connected]);
}
