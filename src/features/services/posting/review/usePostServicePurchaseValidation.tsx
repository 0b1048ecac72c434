import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { ServicePostSecurityFlag } from '@/graphql/generated/schema';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { CertaloVerification } from '@/kit/core/icons/CertaloVerification';
import { ServicesPostElementNames } from '../entry/servicePostNames';
import { useServicePostingAnalytics } from '../entry/useServicePostingAnalytics';
import { useUpdateAppDialog } from './useUpdateAppDialog';
import { verificationMessages as messages } from './verification.messages';

const icon = <CertaloVerification color="primary" cx={{ width: 48, height: 48 }} />;

/** Tells people what they have to do before they can post. */
export function usePostServicePurchaseValidation(securityFlag: ServicePostSecurityFlag | undefined) {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  const { openUpdateAppDialog } = useUpdateAppDialog();
  const { navigateToCertaloVerification } = useAccountVerificationNavigation();
  const { trackCertaloClick } = useServicePostingAnalytics();

  const openCertaloVerifyDialog = () =>
    openAcknowledgeDialog({
      icon,
      title: formatMessage(messages.certaloVerifyTitle),
      description: formatMessage(messages.certaloVerifyDescription),
      cancelAction: {
        label: formatMessage(messages.certaloCancelLabel),
        onPress: () => trackCertaloClick(ServicesPostElementNames.DismissCertaloButton),
      },
      action: {
        label: formatMessage(messages.certaloVerifyCta),
        onPress: () => {
          trackCertaloClick(ServicesPostElementNames.JoinCertaloButton);
          navigateToCertaloVerification();
        },
      },
    });

  const openCertaloVerificationInProgressDialog = () =>
    openAcknowledgeDialog({
      icon,
      title: formatMessage(messages.certaloInProgressTitle),
      description: formatMessage(messages.certaloInProgressDescription),
      action: { label: formatMessage(messages.certaloInProgressCta) },
    });

  const askAtOnce = useEffectEvent(openCertaloVerifyDialog);
  useEffect(() => {
    if (securityFlag === ServicePostSecurityFlag.CertaloRequired) askAtOnce();
  }, [securityFlag]);

  return {
    /** Answers whether the service can be posted; if not, a dialog says why. */
    isReadyToPurchase() {
      if (!securityFlag) return true;
      if (securityFlag === ServicePostSecurityFlag.CertaloRequired) openCertaloVerifyDialog();
      else if (securityFlag === ServicePostSecurityFlag.CertaloPending)
        openCertaloVerificationInProgressDialog();
      else openUpdateAppDialog();
      return false;
    },
  };
}
