import { useEffect } from 'react';
import {
  ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE,
  ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION,
} from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';

/** Messages that may be about a step of the other side. */
const news = new Set<string | undefined>([
  ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE,
  ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION,
]);

/** For the page of an offer, an order or a return: the other side acts while it is open. `refetch` never changes. */
export function useRefetchOnNews(refetch: () => unknown) {
  const { subscribe } = useRealtimeConnection();
  useEffect(() => {
    const subscription = subscribe(({ name }) => {
      if (news.has(name)) refetch();
    });
    return () => subscription.unsubscribe();
  }, [subscribe, refetch]);
}
