import { appState } from '@/platform/appState';

const awaited = new Map<string, () => void>();

/** Whose page has been opened from an ad hears once when the person is back. */
export const clickReturns = {
  /** For pages outside the app: back is who comes to the foreground again. */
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
