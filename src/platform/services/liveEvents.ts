import { http } from '../network/http';
import { record } from './recorder';

/** Sends one event of the live stream; rejects when it did not arrive. A build without the address keeps it. */
export const sendLiveEvent = async (
  url: string | undefined,
  event: Record<string, unknown>,
): Promise<void> => {
  record('liveEvents', 'send', event);
  if (url) await http.post(url, event);
};
