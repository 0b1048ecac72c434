import type { ReactElement, Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Box, type BoxProps } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { GreenCheck } from '@/kit/core/icons/GreenCheck';
import { HalfGreenCheck } from '@/kit/core/icons/HalfGreenCheck';
import { RedCheck } from '@/kit/core/icons/RedCheck';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { VerificationItem } from './verificationKinds';

type Status = VerificationItem['status'];

const marks: Record<Status, { Mark: SvgIconComponent; suffix: string } | undefined> = {
  verified: { Mark: GreenCheck, suffix: 'Verified' },
  pending: { Mark: HalfGreenCheck, suffix: 'Pending' },
  error: { Mark: RedCheck, suffix: 'Error' },
  unverified: undefined,
};

function StatusIcon({ status, testId }: { status: Status; testId?: string }) {
  const styles = useStyles();
  const mark = marks[status];
  if (!mark) return null;
  return (
    <Box cx={styles.mark} testId={testId && `${testId}${mark.suffix}`}>
      <Box cx={styles.rim}>
        <mark.Mark fontSize="small" />
      </Box>
    </Box>
  );
}

interface IconVerificationStatusProps extends BoxProps {
  icon: ReactElement;
  status: Status;
  title: string;
  ref?: Ref<ViewInstance>;
}

/** The icon of one verification with the mark of its status. The title of one that is still open reads as a link. */
export function IconVerificationStatus({
  icon,
  status,
  title,
  cx,
  testId,
  ...props
}: IconVerificationStatusProps) {
  const styles = useStyles();
  return (
    <Box {...props} cx={[styles.root, cx]} testId={testId}>
      <Box cx={styles.icon}>
        {icon}
        <StatusIcon status={status} testId={testId && `${testId}StatusIcon`} />
      </Box>
      <Text
        variant="secondaryBody2"
        align="center"
        cx={[styles.title, status === 'unverified' && styles.openTitle]}
      >
        {title}
      </Text>
    </Box>
  );
}

const MARKED_SIZE = 48;

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  root: { alignItems: 'center' },
  icon: { width: MARKED_SIZE, height: MARKED_SIZE, alignItems: 'center', justifyContent: 'center' },
  /** As large as the icon, so that the mark sits at its corner and leaves it to be seen. */
  mark: {
    position: 'absolute',
    width: MARKED_SIZE,
    height: MARKED_SIZE,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    opacity: 0.9,
  },
  rim: { borderRadius: shape.borderRadiusPill, backgroundColor: palette.background.default },
  title: { marginTop: spacing(1) },
  openTitle: { textDecorationLine: 'underline' },
}));
