import { useIntl } from 'react-intl';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { termsMessages as messages } from './terms.messages';

const NAME = 'TermsAndPolicies';

/** Leads to the rules of the marketplace. */
export function TermsAndPoliciesScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { LindoraTerms, LindoraPrivacy } = useSettingsWebViewLinks();
  useScreenEvents(NAME);

  return (
    <Screen name={NAME}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(messages.title)}
        TitleProps={{ testId: 'account.terms-and-policies.title' }}
        leftAction={<BackButton onClick={() => LDNavigation.goBack()} />}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <AccountSettingsItem
          divider
          label={formatMessage(messages.termsOfService)}
          action={<ChevronRightOutlinedRight />}
          onClick={() => LDCommonNavs.presentWebView(LindoraTerms)}
          testId="terms-and-policies-screen.terms-of-service"
        />
        <AccountSettingsItem
          divider
          label={formatMessage(messages.privacyPolicy)}
          action={<ChevronRightOutlinedRight />}
          onClick={() => LDCommonNavs.presentWebView(LindoraPrivacy)}
          testId="terms-and-policies-screen.privacy-policy"
        />
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { paddingTop: spacing(4) } }));
