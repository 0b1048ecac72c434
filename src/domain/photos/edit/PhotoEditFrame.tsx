import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPhotoRotateIcon } from '@/kit/native/icons/LDPhotoRotateIcon';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { photoEditMessages as messages } from './photoEdit.messages';

export interface PhotoEditFrameProps {
  screenName: string;
  onCancel: () => void;
  /** Resets the changes; absent while nothing has changed. */
  onReset?: () => void;
  onRotate: () => void;
  onDone: () => void;
  /** Controls between "Rotate" and "Done". */
  controls?: ReactNode;
  children: ReactNode;
}

const testID = 'post-flow.photo-edit';

/** Photo editor: a photo on black, with what can be done to it above and below. */
export function PhotoEditFrame({
  screenName,
  onCancel,
  onReset,
  onRotate,
  onDone,
  controls,
  children,
}: PhotoEditFrameProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const action = (label: string, onClick: () => void, name: string, icon?: ReactNode) => (
    <ButtonBase onClick={onClick} testId={`${testID}.${name}-button`} cx={styles.action}>
      {icon}
      <LDText textType="primaryBody1" color="alwaysLight">
        {label}
      </LDText>
    </ButtonBase>
  );
  return (
    <LDScreen
      safeAreaMode="all"
      screenName={screenName}
      backgroundColor="alwaysDark"
      forceStatusBarTint="light"
    >
      <Box cx={styles.bar}>
        {action(formatMessage(messages.cancel), onCancel, 'cancel')}
        {onReset && action(formatMessage(messages.reset), onReset, 'reset')}
      </Box>
      <Box cx={styles.photo}>{children}</Box>
      <Box cx={styles.bar}>
        {action(
          formatMessage(messages.rotate),
          onRotate,
          'rotate',
          <LDSVG localSVG={LDPhotoRotateIcon} tint="alwaysLight" />,
        )}
        {controls}
        {action(formatMessage(messages.done), onDone, 'done')}
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing(1, 2),
  },
  photo: { flex: 1, overflow: 'hidden' },
  action: {
    minWidth: touchTarget,
    minHeight: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
}));
