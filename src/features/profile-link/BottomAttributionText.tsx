import { useIntl } from 'react-intl';
import { AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { profileLinkMessages as messages } from './profileLink.messages';

const { TermsOfService } = AccountSettingsScreenElement;

export function BottomAttributionText() {
  const { formatMessage } = useIntl();
  const { LindoraTerms } = useSettingsWebViewLinks();
  useLogOnce(() => LDAccountAnalyticsController.trackUserSetVanityUrlElementShow(TermsOfService));

  function openTerms() {
    LDAccountAnalyticsController.trackUserSetVanityUrlElementClick(TermsOfService);
    LDCommonNavs.presentWebView(LindoraTerms, formatMessage(messages.terms));
  }

  return (
    <Text variant="tertiaryBody2" color="secondary">
      {formatMessage(messages.termsInfo)}{' '}
      <Link variant="tertiaryBody2" onClick={openTerms}>
        {formatMessage(messages.terms)}
      </Link>
    </Text>
  );
}
