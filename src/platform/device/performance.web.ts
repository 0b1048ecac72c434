import type { StartMark } from './performance';

/** The page's own milestones stand for those of a phone. */
export const nativeStartMarks = (): StartMark[] => {
  const [page] = performance.getEntriesByType('navigation');
  if (!(page instanceof PerformanceNavigationTiming) || page.domInteractive === 0) return [];
  return [
    { name: 'NativeLaunchStartTime', startTime: page.startTime },
    { name: 'NativeLaunchEndTime', startTime: page.responseEnd },
    { name: 'BundleExecutionStartTime', startTime: page.domInteractive },
    { name: 'BundleExecutionEndTime', startTime: page.domContentLoadedEventEnd || performance.now() },
  ];
};
