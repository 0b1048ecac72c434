import { http } from '../http';
import { record } from './recorder';

/** Sends one event of the live stream; rejects when it did not arrive. */
export const sendLiveEvent = async (url: string, event: Record<string, unknown>): Promise<void> => {
  record('liveEvents', 'send', event);
  await http.post(url, event);
};
