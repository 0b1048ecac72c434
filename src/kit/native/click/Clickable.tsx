import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { LDUCLAnalyticsController } from '@/analytics/LDUCLAnalyticsController';
import { ButtonBase, type ButtonBaseProps } from '@/kit/core/ButtonBase';
import type { Cx } from '@/kit/core/theme/cx';
import { useScreen } from '../LDScreenProvider';

export interface ClickableProps {
  onClick?: (event: GestureResponderEvent) => void;
  onLongClick?: (event: GestureResponderEvent) => void;
  style?: Cx;
  /** For areas around controls of their own, such as a form: screen readers find those instead of one button. */
  childrenAreAccessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** For a row that can be chosen among others: whether it is. */
  isSelected?: boolean;
  /** The person whom a press concerns, for analytics. */
  affectedUserId?: string;
  children?: ReactNode;
}

type Props = ClickableProps &
  Pick<
    ButtonBaseProps,
    | 'aria-checked'
    | 'aria-selected'
    | 'disabled'
    | 'feedback'
    | 'hitSlop'
    | 'leadsBack'
    | 'onClickIn'
    | 'onClickOut'
    | 'ref'
    | 'role'
    | 'testId'
  > & {
    trackedID?: string;
  };

const passedOver = { accessible: false, role: undefined, tabIndex: -1 } as const;

/** Under all pressable areas of the library: logs each press, then lets the caller act. */
export function Clickable({
  onClick,
  onLongClick,
  style,
  childrenAreAccessible = false,
  isSelected,
  affectedUserId,
  trackedID,
  ...props
}: Props) {
  const screen = useScreen();
  const track = (actionType: 'Click' | 'LongClick') =>
    LDUCLAnalyticsController.trackLDClickableEvent({
      ...screen,
      actionType,
      testID: trackedID,
      affectedUserId,
    });

  return (
    <ButtonBase
      {...props}
      {...(childrenAreAccessible && passedOver)}
      // No role for a choice: it would cost the browser's element its touch.
      aria-pressed={isSelected}
      cx={style}
      onClick={(event) => {
        track('Click');
        onClick?.(event);
      }}
      // Long presses are handled only if the caller does: the handler would swallow slow presses.
      onLongClick={
        onLongClick &&
        ((event) => {
          track('LongClick');
          onLongClick(event);
        })
      }
    />
  );
}
