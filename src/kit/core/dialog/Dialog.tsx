import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Box, type BoxProps } from '../Box';
import { Overlay } from '../Overlay';
import { makeStyles } from '../theme/makeStyles';
import { DialogCard } from './DialogCard';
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

/** A card over everything else. Show it while `internalOpen` of its transition holds. */
export function Dialog({ isOpen, transition, onLeave, ...props }: DialogProps) {
  const styles = useStyles();
  const { backdropStyles, dialogStyles } = useDialogAnimatedStyles(transition);
  return (
    <Overlay onLeave={() => isOpen && onLeave()}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyles]} />
      <Box cx={[styles.screen, { pointerEvents: isOpen ? 'box-none' : 'none' }]}>
        <Animated.View style={[styles.position, dialogStyles]}>
          <DialogCard {...props} />
        </Animated.View>
      </Box>
    </Overlay>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  backdrop: { backgroundColor: palette.background.overlay, pointerEvents: 'none' },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing(2) },
  position: { width: '100%', maxWidth: 400, maxHeight: '100%' },
}));
