import { type MessageDescriptor, useIntl } from 'react-intl';
import { AccountScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { AuthScreenContext } from '@/analytics/auth/authNames';
import { useAccountVerificationActions } from '@/domain/account/useAccountVerificationActions';
import { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import type { VerificationType } from '@/domain/account/verification';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { CertaloVerificationBadge } from '@/kit/core/icons/CertaloVerificationBadge';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { EmailVerificationBadge } from '@/kit/core/icons/EmailVerificationBadge';
import { FacebookVerificationBadge } from '@/kit/core/icons/FacebookVerificationBadge';
import { PhoneVerificationBadge } from '@/kit/core/icons/PhoneVerificationBadge';
import { PhotoVerificationBadge } from '@/kit/core/icons/PhotoVerificationBadge';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { verificationMessages as messages } from './verification.messages';

const badges: Record<VerificationType, { Icon: SvgIconComponent; label: MessageDescriptor }> = {
  phone: { Icon: PhoneVerificationBadge, label: messages.phone },
  email: { Icon: EmailVerificationBadge, label: messages.email },
  facebook: { Icon: FacebookVerificationBadge, label: messages.facebook },
  certalo: { Icon: CertaloVerificationBadge, label: messages.certalo },
  photo: { Icon: PhotoVerificationBadge, label: messages.photo },
};

/** How the user has shown who they are. What is still open begins with a press. */
export function VerificationBadges() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { verifications } = useAccountVerificationData();
  const { handleVerificationClick } = useAccountVerificationActions();
  const { navigateToEmailVerification } = useAccountVerificationNavigation();

  function emailverifiedClicked(isVerified: boolean) {
    LDAccountAnalyticsController.trackMyAccountUIEventClick(AccountScreenElement.EmailVerifiedIcon);
    if (!isVerified) navigateToEmailVerification({ context: AuthScreenContext.ExistingUser });
  }

  return (
    <Box cx={styles.root}>
      {verifications.map((verification) => {
        const { type, status } = verification;
        const { Icon, label } = badges[type];
        const isVerified = status === 'verified';
        return (
          <IconButton
            key={type}
            aria-label={formatMessage(label, { status })}
            onClick={() => {
              if (type === 'email') emailverifiedClicked(isVerified);
              else if (!isVerified) handleVerificationClick(verification);
            }}
          >
            <Icon cx={isVerified ? styles.verified : styles.open} />
          </IconButton>
        );
      })}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(1.5), padding: spacing(0, 1) },
  verified: { color: palette.primary.main },
  open: { color: palette.text.secondary, opacity: 0.6 },
}));
