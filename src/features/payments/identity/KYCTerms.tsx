import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import {
  type PaymentsAccountScreenIdentifier,
  PaymentsScreenElement,
} from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { Link } from '@/kit/core/Link';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { agreementMessage } from './identity.messages';

interface KYCTermsProps {
  /** Text of the button that agrees to the terms. */
  buttonName: string;
  screenName: PaymentsAccountScreenIdentifier;
}

export function KYCTerms({ buttonName, screenName }: KYCTermsProps) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { LindoraTerms } = useSettingsWebViewLinks();
  const logClick = (element: PaymentsScreenElement) =>
    LDAnalyticsPayments.logKYCButtonEvent(AnalyticsActionType.Click, element, screenName);

  function openPolicy() {
    logClick(PaymentsScreenElement.ShippingPolicy);
    navigateToHelpArticle(HelpArticleId.ShippingPolicy);
  }

  function openTerms() {
    logClick(PaymentsScreenElement.LindoraTerms);
    LDCommonNavs.presentWebView(LindoraTerms);
  }

  const link = (open: () => void) => (text: ReactNode[]) => (
    <Link variant="inherit" onClick={open}>
      {text}
    </Link>
  );

  return (
    <LDText textType="secondaryBody2" textAlign="center">
      {formatMessage(agreementMessage, { buttonName, policy: link(openPolicy), terms: link(openTerms) })}
    </LDText>
  );
}
