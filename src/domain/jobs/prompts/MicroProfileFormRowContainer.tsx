import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps } from 'react-native';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AnimationType, LDAnimationCurve } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';
import { closeMicroProfile, selectClosedMicroProfileIds } from '@/state/slices/microProfiles';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { closeMicroProfile as storeClosedMicroProfile } from './closedMicroProfiles';
import { promptMessages as messages } from './prompts.messages';

export interface MicroProfileFormRowContainerProps extends AccessibilityProps {
  title: string;
  microProfileId: string;
  onClose?: () => void;
  cx?: Cx;
  testId?: string;
  children: ReactNode;
}

/** The frame of a question between the tiles of a feed. Closed once, it never shows again. */
export function MicroProfileFormRowContainer({
  title,
  microProfileId,
  onClose,
  cx,
  testId,
  children,
  ...props
}: MicroProfileFormRowContainerProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const isClosed = useAppSelector(selectClosedMicroProfileIds).includes(microProfileId);
  if (isClosed) return null;

  function close() {
    LDLayoutAnimation.configureNext(AnimationType.SmallElement, LDAnimationCurve.Standard);
    storeClosedMicroProfile(microProfileId).catch(() => undefined);
    dispatch(closeMicroProfile(microProfileId));
    onClose?.();
  }

  return (
    <Box {...props} cx={[styles.root, cx]} testId={testId}>
      <Box cx={styles.accent} />
      <Box cx={styles.header}>
        <Text variant="h6" component="h2" cx={styles.title}>
          {title}
        </Text>
        <IconButton
          aria-label={formatMessage(messages.close)}
          onClick={close}
          testId={testId && `${testId}.close`}
        >
          <CloseOutlinedRight />
        </IconButton>
      </Box>
      {children}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    width: '100%',
    overflow: 'hidden',
    gap: spacing(1),
    padding: spacing(1.5, 2, 2),
    marginBottom: spacing(1),
    borderWidth: 1,
    borderColor: palette.common.limestone,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.quartz,
  },
  accent: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 4,
    backgroundColor: palette.common.rorazodOrura,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
}));
