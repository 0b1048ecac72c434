import { useEffect, useEffectEvent, useRef } from 'react';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useAppStateActive } from '@/platform/device/appState';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Loads the conversation when its screen is shown, and whenever messages may have been missed. */
export function useChatRefresh() {
  const { error, onRefetch } = useDiscussionData();
  const { connected } = useRealtimeConnection();

  useOnFocus(() => void onRefetch(true));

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
