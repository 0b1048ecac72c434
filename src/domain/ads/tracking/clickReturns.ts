import { appState } from '@/platform/device/appState';

const awaited = new Map<string, () => void>();

/** Returns from ads: whoever has opened a page from one hears once when the person is back. */
export const clickReturns = {
  /** Pages outside the app: the person is back when the app comes to the foreground again. */
  await(url: string, report: (url: string) => void) {
    awaited.get(url)?.();
    awaited.set(
      url,
      appState.onForeground(() => clickReturns.report(url, report)),
    );
  },
  report(url: string, report: (url: string) => void) {
    const stop = awaited.get(url);
    if (!stop) return;
    stop();
    awaited.delete(url);
    report(url);
  },
};
