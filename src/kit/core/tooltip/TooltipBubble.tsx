import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useMakeWay } from '@/navigation/useMakeWay';
import { ButtonBase } from '../ButtonBase';
import type { Frame } from '../hooks/measureOnScreen';
import { CloseOutlined } from '../icons/CloseOutlined';
import { Overlay, type OverlayRoom } from '../Overlay';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { Pointer } from './Pointer';
import { placeTooltip, type TooltipShift } from './placeTooltip';
import { tooltipMessages } from './tooltip.messages';

export interface TooltipBubbleProps {
  /** Where the element stands that the bubble belongs to. */
  anchor: Frame;
  /** Side of the anchor, if there is room; without one the bubble stands where most room is. */
  side?: 'top' | 'bottom';
  /** False lets the bubble end just past its anchor, for an anchor at the end of a line. */
  isCentred?: boolean;
  shift?: TooltipShift;
  fill: string;
  /** Colour of the close button. */
  ink: string;
  hasPointer?: boolean;
  showCloseButton?: boolean;
  onClose: () => void;
  cx?: Cx;
  testId?: string;
  children: ReactNode;
}

/** The bubble of a tooltip. A press anywhere closes it and reaches nothing below. */
export function TooltipBubble({
  anchor,
  side,
  isCentred = true,
  shift,
  fill,
  ink,
  hasPointer = false,
  showCloseButton = false,
  onClose,
  cx,
  testId,
  children,
}: TooltipBubbleProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  const [bubble, setBubble] = useState<{ width: number; height: number }>();

  // Turning the phone moves the anchor away from the bubble, which then closes.
  const [widthAtOpening] = useState(width);
  const isTurned = width !== widthAtOpening;
  const closeWhenTurned = useEffectEvent(() => isTurned && onClose());
  useEffect(() => {
    closeWhenTurned();
  }, [isTurned]);
  useMakeWay(onClose);

  const draw = (room: OverlayRoom) => {
    const place = bubble && placeTooltip({ ...shift, anchor, bubble, room, side, isCentred });
    return (
      <ButtonBase
        accessible={false}
        tabIndex={-1}
        role={undefined}
        feedback={false}
        onClick={onClose}
        onLayout={({ nativeEvent: { layout } }) => setBubble({ width: layout.width, height: layout.height })}
        cx={[
          styles.bubble,
          showCloseButton && styles.roomForButton,
          { backgroundColor: fill },
          place ? { left: place.x, top: place.y } : styles.unplaced,
          cx,
        ]}
        testId={testId}
      >
        {children}
        {showCloseButton && (
          <ButtonBase
            aria-label={formatMessage(tooltipMessages.close)}
            hitSlop={16}
            cx={styles.close}
            onClick={onClose}
            testId={testId && `${testId}CloseButton`}
          >
            <CloseOutlined htmlColor={ink} cx={styles.closeIcon} />
          </ButtonBase>
        )}
        {hasPointer && place && <Pointer isDown={place.isAbove} x={place.pointerX} fill={fill} />}
      </ButtonBase>
    );
  };

  return (
    <Overlay animationType="fade" onLeave={onClose}>
      {draw}
    </Overlay>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  bubble: {
    position: 'absolute',
    maxWidth: 200,
    padding: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadiusSmall,
    boxShadow: shadows[2],
    cursor: 'auto',
  },
  roomForButton: { paddingRight: spacing(3.5) },
  /** Hidden until measured: the bubble's size decides on its place. */
  unplaced: { opacity: 0 },
  close: { position: 'absolute', top: spacing(0.75), right: spacing(0.75) },
  closeIcon: { width: 16, height: 16 },
}));
