import { createContext, useContext } from 'react';
import { realtimeStream } from './realtimeStream';

const { subscribe, publish } = realtimeStream;

/** Tells the app's own listeners. Nothing is sent to the service. */
const sendLocalRealtime = (name: string) => publish({ name });

/** Whether the connection stands. */
export const RealtimeConnectionContext = createContext(false);

export const useRealtimeConnection = () => ({
  connected: useContext(RealtimeConnectionContext),
  subscribe,
  sendLocalRealtime,
});
