import { useIntl } from 'react-intl';
import { identityMessages } from '@/domain/account/identity.messages';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { IllustratedPage } from '@/frame/IllustratedPage';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDTwoFactorLock } from '@/kit/native/icons/LDTwoFactorLock';
import { LDButton } from '@/kit/native/LDButton';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { accountCodesMessages as messages } from './accountCodes.messages';
import { useChallengeParams } from './useChallengeParams';

/** Explains how a code comes by e-mail. */
export function EmailChallengeInfoScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const challenge = useChallengeParams();
  if (!challenge) return null;
  return (
    <IllustratedPage
      screenName="EmailChallengeInfoScreen"
      title={formatMessage(identityMessages.verifyYourAccount)}
      leftItem={getLDNavigationBackButton()}
      illustration={<LDSVG localSVG={LDTwoFactorLock} tint="primary" />}
      header={formatMessage(messages.anotherWay)}
      text={formatMessage(messages.anotherWayBody)}
      footer={
        <LDButton
          title={formatMessage(commonActions.continue)}
          onClick={() => LDNavigation.navigateToRoute(LDNavigableRoute.AccountPhoneNumber, challenge)}
        />
      }
    >
      <Box cx={styles.steps}>
        <Text>{formatMessage(messages.firstStep)}</Text>
        <Text>{formatMessage(messages.secondStep)}</Text>
      </Box>
    </IllustratedPage>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ steps: { alignSelf: 'stretch', gap: spacing(1) } }));
