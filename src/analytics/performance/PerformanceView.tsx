import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { AppTimingMark, markAppTiming } from './appTiming';
import { reportNavigation, takeNavigationStart } from './navigationTiming';

type PerformanceViewProps = {
  /** The main content is there and can be used. */
  interactive: boolean;
};

/** Measures how long the screen took to appear and to become usable. */
export const usePerformanceView = ({ interactive }: PerformanceViewProps): void => {
  const start = useRef<number>(undefined);

  const begin = useEffectEvent(() => {
    start.current = takeNavigationStart();
    if (start.current === undefined) return;
    reportNavigation('navigationLoading', start.current);
    if (interactive) reportNavigation('navigationCache', start.current);
  });
  useEffect(() => begin(), []);

  useEffect(() => {
    if (!interactive) return;
    markAppTiming(AppTimingMark.JSAppReadyTime);
    if (start.current !== undefined) reportNavigation('navigationReady', start.current);
    start.current = undefined;
  }, [interactive]);
};

export const PerformanceView = ({ children, ...props }: PropsWithChildren<PerformanceViewProps>) => {
  usePerformanceView(props);
  return children;
};
