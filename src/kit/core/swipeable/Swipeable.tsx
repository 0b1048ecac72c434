import { type ReactNode, type Ref, useContext, useImperativeHandle } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Box } from '../Box';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { isKeyboardFocus } from './isKeyboardFocus';
import { releaseOutside } from './releaseOutside';
import { SwipingContext } from './SwipeableProvider';
import { useSlide } from './useSlide';

export interface SwipeableHandle {
  close: () => void;
}

export interface SwipeableProps {
  /** The `SwipeableAction`s that a swipe to the left uncovers. */
  renderRightActions: () => ReactNode;
  /** False leaves only the row without its actions, and doesn't draw it anew. */
  enabled?: boolean;
  /** Styles of the part that slides. */
  childrenContainerStyle?: Cx;
  testId?: string;
  ref?: Ref<SwipeableHandle>;
  children: ReactNode;
}

/** A row that slides aside under a finger, or as the keyboard reaches the actions behind it. */
export function Swipeable({
  renderRightActions,
  enabled = true,
  childrenContainerStyle,
  testId,
  ref,
  children,
}: SwipeableProps) {
  const styles = useStyles();
  const { actionsShown, onRowOpen } = useContext(SwipingContext);
  const { isOpen, settle, gesture, slide, uncovered, setWidth } = useSlide(onRowOpen, enabled);
  useImperativeHandle(ref, () => ({ close: () => settle(false) }));

  if (actionsShown) {
    return (
      <Box cx={styles.row} testId={testId}>
        <Box cx={[styles.body, styles.shrunk, childrenContainerStyle]}>{children}</Box>
        {enabled && renderRightActions()}
      </Box>
    );
  }
  return (
    <Box {...releaseOutside} cx={styles.root} testId={testId}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <Animated.View style={[styles.body, childrenContainerStyle, slide]}>
          <Box cx={isOpen && styles.untouchable}>{children}</Box>
        </Animated.View>
      </GestureDetector>
      {enabled && (
        <Animated.View style={[styles.behind, uncovered]}>
          <Box
            cx={styles.actions}
            testId={testId && `${testId}Actions`}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            onFocus={({ target }) => isKeyboardFocus(target) && settle(true)}
            onBlur={() => settle(false)}
          >
            {renderRightActions()}
          </Box>
        </Animated.View>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
  body: { zIndex: 1, backgroundColor: palette.background.default },
  shrunk: { flex: 1 },
  /** A press on an open row only closes it. */
  untouchable: { pointerEvents: 'none' },
  behind: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  actions: { flex: 1, flexDirection: 'row' },
}));
