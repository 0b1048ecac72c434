import { useEffect } from 'react';
import { AppTimingMark, markAppTiming } from '@/analytics/performance/appTiming';

/** The page itself has painted the outline of the home screen, long before this code arrived (public/index.html). */
export const SkeletonLoaderSplashScreen = () => {
  useEffect(() => markAppTiming(AppTimingMark.JSAppSkeletonLoaderTime), []);
  return null;
};
