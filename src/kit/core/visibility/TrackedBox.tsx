import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { observeShare } from './observeShare';
import { SeenContext } from './SeenContext';
import { type VisibilitySettings, watchVisibility } from './watchVisibility';

export interface TrackedBoxProps extends Omit<BoxProps, 'ref'> {
  /** Id of what is watched, such as a listing's: it is reported once. */
  visibilityKey?: string;
  /** Settings as a constant of the module: a record made anew at each render would start the watch again. */
  visibilitySettings: VisibilitySettings;
  onVisibilityTriggered: (states: string[]) => void;
  /** Called each time the box comes on screen and leaves it. */
  onVisibilityChange?: (isVisible: boolean) => void;
}

/** A box that tells when it has been seen. */
export function TrackedBox({
  visibilityKey = '',
  visibilitySettings,
  onVisibilityTriggered,
  onVisibilityChange,
  ...props
}: TrackedBoxProps) {
  const ref = useRef<ViewInstance>(null);
  const [ownMemory] = useState(() => new Set<string>());
  const seen = useContext(SeenContext) ?? ownMemory;
  const report = useEffectEvent(onVisibilityTriggered);
  const reportChange = useEffectEvent((isVisible: boolean) => onVisibilityChange?.(isVisible));

  useEffect(() => {
    if (!ref.current) return;
    const watch = watchVisibility(visibilitySettings, visibilityKey, seen, (states) => report(states));
    let isVisible = false;
    const stopObserving = observeShare(ref.current, (share) => {
      watch.update(share);
      if (isVisible === share > 0) return;
      isVisible = share > 0;
      reportChange(isVisible);
    });
    return () => {
      stopObserving();
      watch.stop();
    };
  }, [visibilityKey, visibilitySettings, seen]);

  return <Box {...props} ref={ref} collapsable={false} />;
}
