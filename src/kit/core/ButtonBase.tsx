import { type ReactNode, type Ref, useState } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps, type ViewInstance } from 'react-native';
import { hasJustGoneBack } from '@/navigation/hasJustGoneBack';
import { OS } from '@/platform/device/os';
import { findStrayTap } from './findStrayTap';
import { HitArea } from './HitArea';
import { type Cx, inOrder } from './theme/cx';
import { makeStyles } from './theme/makeStyles';

export interface ButtonBaseProps
  extends Omit<
    PressableProps,
    'style' | 'testID' | 'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut' | 'children' | 'disabled'
  > {
  onClick?: (event: GestureResponderEvent) => void;
  onLongClick?: (event: GestureResponderEvent) => void;
  onClickIn?: (event: GestureResponderEvent) => void;
  onClickOut?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** Chosen state of a button that stays chosen. */
  'aria-pressed'?: boolean;
  /** Pays, sells or deletes at once: takes no tap that was meant for the button before it, such as "Buy now". */
  isFinal?: boolean;
  /** A way back or out: people tap several of them in a row, to leave as many screens. */
  leadsBack?: boolean;
  /** False for areas that show a press in their own way. */
  feedback?: boolean;
  fullWidth?: boolean;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  children?: ReactNode;
}

/** Roles that iPhones have no word for: as "button" they aren't read like plain text. */
const unsaid = new Set(OS === 'ios' ? ['tab', 'menuitem'] : []);

/** A pressable area without a look of its own. Without visible text it needs an `aria-label`. */
export function ButtonBase({
  onClick,
  onLongClick,
  onClickIn,
  onClickOut,
  disabled = false,
  isFinal = false,
  leadsBack = false,
  feedback = true,
  fullWidth = false,
  cx,
  testId,
  children,
  ...props
}: ButtonBaseProps) {
  const styles = useStyles();
  const [self] = useState(() => ({ since: performance.now() }));
  const isToggle = props['aria-pressed'] !== undefined;
  const press = (event: GestureResponderEvent) => {
    const stray = findStrayTap(self, event);
    const isAfterBack = hasJustGoneBack(leadsBack);
    // The second tap would undo what the first has chosen.
    const isUnwanted = stray === 'same' ? isToggle : stray && (isFinal || isAfterBack);
    if (!isUnwanted) onClick?.(event);
  };
  return (
    <Pressable
      role="button"
      aria-disabled={disabled}
      // Chosen state: phones know `selected`, browsers `aria-pressed`.
      {...(isToggle && {
        accessibilityState: { selected: props['aria-pressed'] },
      })}
      {...props}
      {...(props.role && unsaid.has(props.role) && { role: 'button' })}
      disabled={disabled}
      onPress={onClick && press}
      onLongPress={onLongClick}
      onPressIn={onClickIn}
      onPressOut={onClickOut}
      testID={testId}
      style={({ pressed }) =>
        inOrder([fullWidth && styles.fullWidth, cx, feedback && pressed && styles.pressed])
      }
    >
      <HitArea slop={props.hitSlop} />
      {children}
    </Pressable>
  );
}

const useStyles = makeStyles(() => ({
  fullWidth: { width: '100%' },
  pressed: { opacity: 0.65 },
}));
