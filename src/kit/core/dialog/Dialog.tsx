import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Box, type BoxProps } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { makeStyles } from '../theme/makeStyles';
import { useDialogAnimatedStyles } from './useDialogAnimatedStyles';
import type { DialogTransition } from './useInternalOpenCloseStateTransition';

interface DialogProps extends BoxProps {
  /** False while the dialog leaves: presses then reach nothing. */
  isOpen: boolean;
  transition: DialogTransition;
  /** The back key and a press beside the dialog. */
  onLeave: () => void;
  children: ReactNode;
}

/** The card of a question or notice, over everything else. Show it while `internalOpen` of its transition holds. */
export function Dialog({ isOpen, transition, onLeave, cx, children, ...props }: DialogProps) {
  const styles = useStyles();
  const { backdropStyles, dialogStyles } = useDialogAnimatedStyles(transition);
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onLeave}>
      <Box cx={styles.screen} pointerEvents={isOpen ? 'auto' : 'none'}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyles]} />
        <ButtonBase
          accessible={false}
          tabIndex={-1}
          role={undefined}
          feedback={false}
          cx={StyleSheet.absoluteFill}
          onClick={onLeave}
        />
        <Animated.View style={[styles.position, dialogStyles]}>
          <Box role="alertdialog" {...props} cx={[styles.card, cx]}>
            {children}
          </Box>
        </Animated.View>
      </Box>
    </Modal>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing(3) },
  backdrop: { backgroundColor: palette.background.overlay },
  position: { width: '100%', maxWidth: 400, maxHeight: '100%' },
  card: {
    flexShrink: 1,
    gap: spacing(2),
    padding: spacing(3),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
  },
}));
