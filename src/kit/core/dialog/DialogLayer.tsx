import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import type { BoxProps } from '../Box';
import { Animated } from '../motion';
import { type LeaveReason, Overlay } from '../Overlay';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { DialogCard } from './DialogCard';
import { useDialogAnimatedStyles } from './useDialogAnimatedStyles';
import type { DialogTransition } from './useInternalOpenCloseStateTransition';

export interface DialogLayerProps extends BoxProps {
  /** False while the dialog leaves: presses then reach nothing. */
  isOpen: boolean;
  transition: DialogTransition;
  onLeave: (reason: LeaveReason) => void;
  /** Place of the card; in the middle unless told otherwise. */
  place?: 'middle' | 'bottom';
  /** Styles of the room around the card. */
  roomCx?: Cx;
  backdropTestId?: string;
  children: ReactNode;
}

/** A card over everything else. Show it while `internalOpen` of its transition holds. */
export function DialogLayer({
  isOpen,
  transition,
  onLeave,
  place = 'middle',
  roomCx,
  backdropTestId,
  ...props
}: DialogLayerProps) {
  const styles = useStyles();
  const { backdropStyles, dialogStyles } = useDialogAnimatedStyles(transition, place !== 'middle');
  return (
    <Overlay
      aria-label={props['aria-label']}
      aria-labelledby={props['aria-labelledby']}
      onLeave={(reason) => isOpen && onLeave(reason)}
      testId={backdropTestId}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyles]} />
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents={isOpen ? 'box-none' : 'none'}
        style={styles.screen}
      >
        <Animated.View style={[styles.room, styles[place], roomCx, dialogStyles]}>
          {/* The layer itself is the dialog for screen readers. */}
          <DialogCard role={undefined} {...props} />
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  backdrop: { backgroundColor: palette.background.overlay, pointerEvents: 'none' },
  screen: { flex: 1 },
  room: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
  middle: { justifyContent: 'center', padding: spacing(2) },
  bottom: { justifyContent: 'flex-end' },
}));
