import { type ReactNode, useState } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Box } from '../Box';
import { useInternalOpenCloseStateTransition } from '../dialog/useInternalOpenCloseStateTransition';
import { makeStyles } from '../theme/makeStyles';

/** Unfolds its children while `in` is true. */
export function Collapse({ in: isOpen, children }: { in: boolean; children: ReactNode }) {
  const styles = useStyles();
  const [height, setHeight] = useState(0);
  const { internalOpen, transition } = useInternalOpenCloseStateTransition(isOpen);
  const fold = useAnimatedStyle(() => ({ height: height * transition.get() }));
  if (!internalOpen) return null;
  return (
    <Animated.View style={[styles.fold, fold]}>
      <Box cx={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </Box>
    </Animated.View>
  );
}

const useStyles = makeStyles(() => ({
  /** As wide as its place: what it holds gives it no width. */
  fold: { alignSelf: 'stretch', overflow: 'hidden' },
  /** Content keeps its full height while the fold around it is lower. */
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
}));
