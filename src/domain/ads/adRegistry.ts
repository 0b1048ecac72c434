interface ReloadEntry {
  reloadCount: number;
  shouldReload: boolean;
}

/** What ads of all screens have to agree on. Nothing is drawn anew when it changes. */
export function createAdRegistry() {
  const trackingUrls = new Map<string, string>();
  const reloads = new Map<string, ReloadEntry>();
  let areAllMarked = false;
  let lostReports: (() => void)[] = [];

  return {
    /**
     * An impression counts once: who reports it claims its address first, and frees it again if the report fails.
     * False for an address that somebody else has claimed.
     */
    addTrackingUrl(url: string, description = '[undefined]'): boolean {
      if (trackingUrls.has(url)) return false;
      trackingUrls.set(url, description);
      return true;
    },
    removeTrackingUrl(url: string): void {
      trackingUrls.delete(url);
    },
    hasTrackingUrl: (url: string): boolean => trackingUrls.has(url),
    /** Keeps a report that didn't get through: the lists in which ads are seen name each ad only once. */
    keepLostReport(repeat: () => void): void {
      lostReports.push(repeat);
    },
    /** Sends what was lost, now that something has got through. */
    repeatLostReports(): void {
      const reports = lostReports;
      lostReports = [];
      for (const repeat of reports) repeat();
    },
    getTrackingUrlDescription: (url: string): string | undefined => trackingUrls.get(url),

    /** False for an ad that is known already. */
    addAdToReload(adId: string, entry: ReloadEntry): boolean {
      if (reloads.has(adId)) return false;
      reloads.set(adId, entry);
      return true;
    },
    removeAdToReload(adId: string): void {
      areAllMarked = false;
      reloads.delete(adId);
    },
    /** Ad reloads: a count of 0 and a `shouldReload` of false leave what is held. */
    updateAdToReload(adId: string, reloadCount?: number, shouldReload?: boolean): void {
      areAllMarked = false;
      const entry = reloads.get(adId);
      if (!entry) return;
      reloads.set(adId, {
        reloadCount: reloadCount || entry.reloadCount,
        shouldReload: shouldReload || entry.shouldReload,
      });
    },
    getAdToReload: (adId: string): ReloadEntry | undefined => reloads.get(adId),
    updateAdsShouldReload(): void {
      if (areAllMarked) return;
      for (const [adId, entry] of reloads) reloads.set(adId, { ...entry, shouldReload: true });
      areAllMarked = true;
    },
  };
}
