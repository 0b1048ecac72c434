import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountVerificationItems, type AccountVerificationItemsProps } from './AccountVerificationItems';
import { AccountVerificationStatusInfo } from './AccountVerificationStatusInfo';
import type { VerificationItem } from './verificationKinds';
import { progressMessages as messages } from './verificationStatus.messages';

interface AccountVerificationStatusProps extends AccountVerificationItemsProps {
  /** The verification that the user has just gone through. */
  currentVerification?: VerificationItem;
  avatarSrc?: string;
}

/** Verified share in whole percent; NaN without verifications. */
function getVerificationProgress(verifications: readonly VerificationItem[]) {
  const verified = verifications.filter(({ status }) => status === 'verified');
  return Math.round((100 * verified.length) / verifications.length);
}

/** How far people have verified their account, and what is left to do. */
export function AccountVerificationStatus({
  currentVerification,
  verifications,
  onVerificationClick,
  avatarSrc,
  cx,
  ...props
}: AccountVerificationStatusProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isComplete = getVerificationProgress(verifications) === 100;
  return (
    <Box {...props} cx={[styles.root, cx]}>
      <AccountVerificationStatusInfo verification={currentVerification} avatarSrc={avatarSrc} />
      <AccountVerificationItems verifications={verifications} onVerificationClick={onVerificationClick} />
      <Text variant="primaryBody1" align="center" cx={!isComplete && styles.incomplete}>
        {formatMessage(isComplete ? messages.verificationComplete : messages.verificationIncomplete)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', maxWidth: 400 },
  incomplete: { marginHorizontal: spacing(5) },
}));
