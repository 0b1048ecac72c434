import { record } from '../services/recorder';
import { offerCopy } from './offerCopy';
import type { SharedText } from './share';

const wasClosed = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const openShareSheet = async ({ title, text }: SharedText): Promise<{ success: boolean }> => {
  record('share', 'open', { title, text });
  if (globalThis.navigator && 'share' in navigator) {
    try {
      await navigator.share({ title, text });
      return { success: true };
    } catch (error) {
      if (wasClosed(error)) return { success: false };
      // Browsers refuse the sheet when too much time has passed since the press.
    }
  }
  return { success: await offerCopy(title ?? 'Share', text) };
};
