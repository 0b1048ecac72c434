import { useAccountVerificationActions } from '@/domain/account/useAccountVerificationActions';
import type { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountVerificationStatus } from '@/kit/features/verification/AccountVerificationStatus';
import { useFreshVerifications } from './useFreshVerifications';

type VerificationData = ReturnType<typeof useAccountVerificationData>;

interface AccountVerificationStatusContentProps
  extends Pick<VerificationData, 'avatarSrc' | 'currentVerification' | 'verifications'> {
  cx?: Cx;
  testId?: string;
}

export function AccountVerificationStatusContent({
  cx,
  testId,
  ...verificationData
}: AccountVerificationStatusContentProps) {
  const styles = useStyles();
  const { handleVerificationClick } = useAccountVerificationActions();
  useFreshVerifications();
  return (
    <ScreenContent
      gutter
      scrollable
      ScrollViewProps={{ contentContainerStyle: styles.content }}
      cx={cx}
      testId={testId}
    >
      <AccountVerificationStatus {...verificationData} onVerificationClick={handleVerificationClick} />
    </ScreenContent>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', paddingVertical: spacing(2) },
}));
