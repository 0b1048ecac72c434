import { useEffect, useState } from 'react';
import { type SharedValue, useSharedValue, withTiming } from '../motion';
import { lightTheme } from '../theme/theme';

/** Progress of a dialog's animation: 0 while closed, 1 while open. */
export type DialogTransition = SharedValue<number>;

const SHORT = lightTheme.transitions.duration.short;

/** Keeps what a dialog showed until it is out of sight. */
export function useInternalOpenCloseStateTransition<State = undefined>(
  open: boolean,
  state?: State,
  duration = SHORT,
) {
  const transition = useSharedValue(0);
  const [shown, setShown] = useState<{ state?: State }>();
  if (open && (!shown || shown.state !== state)) setShown({ state });

  useEffect(() => {
    transition.set(withTiming(open ? 1 : 0, { duration }));
    if (open) return undefined;
    const timer = setTimeout(() => setShown(undefined), duration);
    return () => clearTimeout(timer);
  }, [open, duration, transition]);

  return {
    internalOpen: open || shown !== undefined,
    internalState: open ? state : shown?.state,
    transition,
  };
}
