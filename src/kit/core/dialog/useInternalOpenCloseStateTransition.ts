import { useEffect, useState } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTheme } from '../theme/useTheme';

/** 0 while closed, 1 while open. */
export type DialogTransition = SharedValue<number>;

/** Keeps what a dialog showed until it is out of sight. */
export function useInternalOpenCloseStateTransition<State = undefined>(open: boolean, state?: State) {
  const { duration } = useTheme().transitions;
  const transition = useSharedValue(0);
  const [shown, setShown] = useState<{ state?: State }>();
  if (open && (!shown || shown.state !== state)) setShown({ state });

  useEffect(() => {
    transition.set(withTiming(open ? 1 : 0, { duration: duration.short }));
    if (open) return undefined;
    const timer = setTimeout(() => setShown(undefined), duration.short);
    return () => clearTimeout(timer);
  }, [open, duration.short, transition]);

  return {
    internalOpen: open || shown !== undefined,
    internalState: open ? state : shown?.state,
    transition,
  };
}
