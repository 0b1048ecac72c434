import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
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
}

/** A box that tells when it has been seen. */
export function TrackedBox({
  visibilityKey = '',
  visibilitySettings,
  onVisibilityTriggered,
  ...props
}: TrackedBoxProps) {
  const ref = useRef<View>(null);
  const [ownMemory] = useState(() => new Set<string>());
  const seen = useContext(SeenContext) ?? ownMemory;
  const report = useEffectEvent(onVisibilityTriggered);

  useEffect(() => {
    if (!ref.current) return;
    const watch = watchVisibility(visibilitySettings, visibilityKey, seen, (states) => report(states));
    const stopObserving = observeShare(ref.current, watch.update);
    return () => {
      stopObserving();
      watch.stop();
    };
  }, [visibilityKey, visibilitySettings, seen]);

  return <Box {...props} ref={ref} collapsable={false} />;
}
