import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import type { Verification } from '@/domain/account/verification';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AccountVerificationStatusContent } from './AccountVerificationStatusContent';
import { VerificationHeader } from './VerificationHeader';
import { verificationStatusMessages as messages } from './verificationStatus.messages';

const NAME = AccountVerificationRoute.AccountVerificationStatus;
const TEST_ID = 'AccountVerificationStatusScreen';

/** Follows each verification: how far the account has come with it, and what is left to do. */
export function AccountVerificationStatusScreen() {
  const { formatMessage } = useIntl();
  const { verificationType } = useRouteParams<{ verificationType: Verification }>();
  const { isAccountVerificationComplete, ...data } = useAccountVerificationData(verificationType);
  const { navigateToAccountVerificationCompleted } = useAccountVerificationNavigation();
  const close = useCloseScreen();
  useScreenEvents(NAME);

  // A flow above may still be on its way back to this screen.
  const isOver = useIsFocused() && isAccountVerificationComplete;
  const celebrate = useEffectEvent(navigateToAccountVerificationCompleted);
  useEffect(() => {
    if (isOver) celebrate();
  }, [isOver]);

  return (
    <Screen name={NAME} testId={TEST_ID}>
      <VerificationHeader onClose={() => close()} closeTestId={`${TEST_ID}CloseButton`} />
      <AccountVerificationStatusContent {...data} />
      <ScreenFooter gutter>
        <Text variant="secondaryBody2" color="secondary" align="center">
          {formatMessage(messages.disclaimer)}
        </Text>
      </ScreenFooter>
    </Screen>
  );
}
