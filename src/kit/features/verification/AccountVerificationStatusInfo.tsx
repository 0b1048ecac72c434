import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useVerificationStatusCopies } from './useVerificationStatusCopies';
import type { VerificationItem } from './verificationKinds';

interface AccountVerificationStatusInfoProps {
  /** The verification that the user has just gone through. */
  verification?: VerificationItem;
  avatarSrc?: string;
}

export function AccountVerificationStatusInfo({
  verification,
  avatarSrc,
}: AccountVerificationStatusInfoProps) {
  const styles = useStyles();
  const { title, description, subtitle } = useVerificationStatusCopies(verification);
  return (
    <Box cx={styles.root}>
      <Box cx={styles.avatar}>
        <Avatar size={AVATAR_SIZE} src={avatarSrc} alt="User avatar" />
      </Box>
      <Text variant="h5" align="center" component={title ? 'h1' : 'span'}>
        {title}
      </Text>
      <Text variant="h5" align="center">
        {description}
      </Text>
      {subtitle && (
        <Text variant="secondaryBody2" color="secondary" align="center" cx={styles.subtitle}>
          {subtitle}
        </Text>
      )}
    </Box>
  );
}

const AVATAR_SIZE = 96;

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center' },
  avatar: { width: AVATAR_SIZE, marginBottom: spacing(4) },
  subtitle: { marginTop: spacing(2) },
}));
