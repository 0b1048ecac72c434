import { useAnimatedStyle } from '../motion';
import type { DialogTransition } from './useInternalOpenCloseStateTransition';

/** The backdrop fades in, and the dialog with it; a full screen rises from below. */
export function useDialogAnimatedStyles(transition: DialogTransition, isFullScreen = false) {
  const backdropStyles = useAnimatedStyle(() => ({ opacity: transition.get() }));
  const dialogStyles = useAnimatedStyle(() => {
    const progress = transition.get();
    return {
      opacity: progress,
      transform: [isFullScreen ? { translateY: (1 - progress) * 80 } : { scale: 0.95 + 0.05 * progress }],
    };
  });
  return { backdropStyles, dialogStyles };
}
