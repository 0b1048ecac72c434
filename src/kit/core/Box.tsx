import type { Ref } from 'react';
import { View, type ViewInstance, type ViewProps, type ViewStyle } from 'react-native';
import { type Cx, inOrder } from './theme/cx';

export interface BoxProps extends Omit<ViewProps, 'style' | 'testID'> {
  cx?: Cx;
  testId?: string;
  /** Takes the box out of sight and away from screen readers; its children stay mounted. */
  hidden?: boolean;
  ref?: Ref<ViewInstance>;
}

const HIDDEN = { display: 'none' } as const;

/** The plain container. What can be pressed is a `ButtonBase`; what counts its views, a `TrackedBox`. */
export function Box({ cx, testId, hidden, ...props }: BoxProps) {
  return <View {...props} testID={testId} style={inOrder<ViewStyle>(hidden ? [cx, HIDDEN] : cx)} />;
}
