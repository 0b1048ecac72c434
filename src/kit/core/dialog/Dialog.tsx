import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BoxProps } from '../Box';
import type { LeaveReason } from '../Overlay';
import { makeStyles } from '../theme/makeStyles';
import { DialogLayer } from './DialogLayer';
import { useInternalOpenCloseStateTransition } from './useInternalOpenCloseStateTransition';

export type DialogCloseReason = LeaveReason;

export interface DialogProps extends BoxProps {
  open: boolean;
  /** Called by the back key and a press beside the dialog; the owner closes it. Phones hand on no event. */
  onClose?: (event: unknown, reason: DialogCloseReason) => void;
  /** A "drawer" rises from the lower edge, a "modal" stands in the middle. */
  variant?: 'modal' | 'drawer';
  fullScreen?: boolean;
  /** Keeps a strip of the screen below in sight over a drawer. */
  gutterTop?: boolean;
  disableBackdropClick?: boolean;
  disableEscapeKeyDown?: boolean;
  BackdropProps?: { testId?: string };
  children: ReactNode;
}

/**
 * A dialog of the owner's own making, from `DialogHeader`, `DialogContent` and `DialogActions`. Name it by an
 * `aria-label`, or by the id of its title and `aria-labelledby`. For a question or a notice use `useDialog`.
 */
export function Dialog({
  open,
  onClose,
  variant = 'modal',
  fullScreen = false,
  gutterTop = variant === 'drawer',
  disableBackdropClick = false,
  disableEscapeKeyDown = false,
  BackdropProps,
  cx,
  children,
  ...props
}: DialogProps) {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  // Content shown last stays while the dialog closes.
  const { internalOpen, internalState, transition } = useInternalOpenCloseStateTransition(open, children);
  if (!internalOpen) return null;

  const isDisabled = { backdropClick: disableBackdropClick, escapeKeyDown: disableEscapeKeyDown };
  const touchesEdges = fullScreen || variant === 'drawer';
  return (
    <DialogLayer
      {...props}
      isOpen={open}
      transition={transition}
      onLeave={(reason) => !isDisabled[reason] && onClose?.(undefined, reason)}
      place={touchesEdges ? 'bottom' : 'middle'}
      roomCx={touchesEdges && gutterTop && { paddingTop: top + 16 }}
      backdropTestId={BackdropProps?.testId}
      cx={[
        touchesEdges && [styles.drawer, { paddingBottom: bottom }],
        fullScreen && styles.fullScreen,
        fullScreen && !gutterTop && [styles.edgeless, { paddingTop: top }],
        cx,
      ]}
    >
      {internalState}
    </DialogLayer>
  );
}

const useStyles = makeStyles(() => ({
  drawer: { maxWidth: 600, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  fullScreen: { flexGrow: 1, maxWidth: '100%' },
  edgeless: { borderRadius: 0 },
}));
