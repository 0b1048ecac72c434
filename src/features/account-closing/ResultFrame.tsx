import type { ReactNode } from 'react';
import { Screen } from '@/frame/Screen';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { ClosingAccount } from '@/navigation/routes/account';
import { ProfileCardInfo } from './ProfileCardInfo';

interface ResultFrameProps {
  name: string;
  heading: string;
  text: string;
  userInfo: ClosingAccount;
  children?: ReactNode;
}

/** Shows that the account is closed. There is only one way on: Home. */
export function ResultFrame({ name, heading, text, userInfo, children }: ResultFrameProps) {
  const styles = useStyles();
  return (
    <Screen name={name} edges={['left', 'right', 'top']}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        rightAction={
          <CloseButton
            onClick={() => LDNavigation.performWhenAvailable(() => LDNavigation.resetToHome())}
            testId={`${name}.close`}
          />
        }
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <Text component="h1" variant="h3">
          {heading}
        </Text>
        <ProfileCardInfo userInfo={userInfo} />
        <Text>{text}</Text>
        {children}
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(3), paddingTop: spacing(2), paddingBottom: spacing(3) },
}));
