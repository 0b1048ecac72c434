import { safeJSONParse } from '@/state/storage/safeJSONParse';
import { LdAnalyticsDebug } from '../errors/LdAnalyticsDebug';

export interface RealtimeMessage {
  name?: string;
  id: string;
  timestamp: number;
  /** The message's data; empty where it carried none. */
  data: Record<string, unknown>;
}

type Listener = (message: RealtimeMessage) => void;

type ReceivedMessage = Partial<Omit<RealtimeMessage, 'data'>> & { data?: unknown };

const listeners = new Set<Listener>();

function readData(text: unknown): Record<string, unknown> {
  if (text === undefined || text === null) return {};
  const data = safeJSONParse<unknown>(String(text));
  if (typeof data === 'object' && data !== null) return { ...data };
  LdAnalyticsDebug.logError(new Error('A realtime message carries no record'));
  return {};
}

/** All messages of the connection and those that the app sends itself. Nothing is kept for later listeners. */
export const realtimeStream = {
  subscribe(listener: Listener) {
    listeners.add(listener);
    return { unsubscribe: () => void listeners.delete(listener) };
  },
  publish({ id = '', timestamp = 0, data, ...message }: ReceivedMessage) {
    const received = { ...message, id, timestamp, data: readData(data) };
    for (const listener of [...listeners]) {
      try {
        listener(received);
      } catch (error) {
        LdAnalyticsDebug.logError(error, `Listener to ${message.name}`);
      }
    }
  },
};
