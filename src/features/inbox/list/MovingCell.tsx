import { createContext, type Ref, useContext } from 'react';
import type { ViewInstance, ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

export const MOVE_DURATION = 250;

/** Whether rows are changing places. */
export const MovingContext = createContext(false);

/** The place of a row in its list. */
export function MovingCell({ style, ...props }: ViewProps & { ref?: Ref<ViewInstance> }) {
  const isMoving = useContext(MovingContext);
  return <Animated.View {...props} style={[style, isMoving && moving]} />;
}

const moving = {
  transitionProperty: 'top',
  transitionDuration: MOVE_DURATION,
  transitionTimingFunction: 'ease-out',
  // A tap would hit the row that has just come under the finger.
  pointerEvents: 'none',
} as const;
