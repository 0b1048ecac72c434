import { useIntl } from 'react-intl';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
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
      <TitledHeader
        title={formatMessage(messages.title)}
        TitleProps={{ testId: 'account.terms-and-policies.title' }}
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
