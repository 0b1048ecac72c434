import { record } from '../services/recorder';
import type { BrowserTabOptions } from './browserTab';

let tab: Window | null = null;

const closed = (opened: Window) =>
  new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!opened.closed) return;
      clearInterval(timer);
      resolve();
    }, 300);
  });

export const browserTab = {
  isAvailable: async (): Promise<boolean> => true,
  open: async (url: string, _options: BrowserTabOptions = {}): Promise<void> => {
    record('browserTab', 'open', { url });
    tab = globalThis.open?.('about:blank', '_blank') ?? null;
    if (!tab) throw new Error('The browser did not open a tab');
    // `opener` is removed, so that the opened page can't lead this one elsewhere.
    tab.opener = null;
    tab.location.href = url;
    await closed(tab);
  },
  close: async (): Promise<void> => tab?.close(),
};
