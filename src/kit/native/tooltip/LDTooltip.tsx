import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { Modal, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { LDText } from '../LDText';
import { Pointer } from './Pointer';
import { placeTooltip, type Rectangle } from './placeTooltip';

export interface LDTooltipProps {
  anchor: Rectangle;
  type?: 'primary' | 'highlight';
  isCentred?: boolean;
  onClose: () => void;
  children: string;
}

/** A press anywhere closes it and reaches nothing below. */
export function LDTooltip({ anchor, type = 'primary', isCentred = true, onClose, children }: LDTooltipProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const [bubble, setBubble] = useState<{ width: number; height: number }>();
  const place = bubble && placeTooltip({ anchor, bubble, screen: { width, height, top }, isCentred });

  // The anchor stands elsewhere once the phone has been turned.
  const [widthAtOpening] = useState(width);
  const isTurned = width !== widthAtOpening;
  const closeWhenTurned = useEffectEvent(() => isTurned && onClose());
  useEffect(() => {
    closeWhenTurned();
  }, [isTurned]);

  useEffect(() => setMessage(children), [children, setMessage]);

  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <ButtonBase
        accessible={false}
        tabIndex={-1}
        role={undefined}
        feedback={false}
        cx={styles.screen}
        onClick={onClose}
      >
        <Box
          onLayout={({ nativeEvent: { layout } }) =>
            setBubble({ width: layout.width, height: layout.height })
          }
          cx={[styles.bubble, styles[type], place ? { left: place.x, top: place.y } : styles.unplaced]}
        >
          <LDText textType="tertiaryBody1" color={type === 'primary' ? 'primary' : 'alwaysDark'}>
            {children}
          </LDText>
          {type === 'primary' && (
            <ButtonBase
              aria-label={formatMessage(commonActions.close)}
              hitSlop={16}
              cx={styles.close}
              onClick={onClose}
            >
              <CloseOutlined cx={styles.closeIcon} />
            </ButtonBase>
          )}
          {place && <Pointer isDown={place.isAbove} x={place.pointerX} type={type} />}
        </Box>
      </ButtonBase>
    </Modal>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  screen: { flex: 1, cursor: 'auto' },
  bubble: {
    position: 'absolute',
    maxWidth: 200,
    padding: spacing(2),
    paddingRight: spacing(3),
    borderWidth: 1,
    borderColor: palette.common.limestone,
    borderRadius: shape.borderRadiusSmall,
    boxShadow: shadows[2],
  },
  primary: { backgroundColor: palette.common.crystal },
  highlight: { backgroundColor: palette.common.larchYellow },
  /** Its size decides on its place. */
  unplaced: { opacity: 0 },
  close: { position: 'absolute', top: spacing(0.5), right: spacing(0.5) },
  closeIcon: { width: 12, height: 12 },
}));
