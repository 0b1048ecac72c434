import { useIntl } from 'react-intl';
import { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { CertaloVerificationBadge } from '@/kit/core/icons/CertaloVerificationBadge';
import { EmailVerificationBadge } from '@/kit/core/icons/EmailVerificationBadge';
import { FacebookVerificationBadge } from '@/kit/core/icons/FacebookVerificationBadge';
import { PhoneVerificationBadge } from '@/kit/core/icons/PhoneVerificationBadge';
import { PhotoVerificationBadge } from '@/kit/core/icons/PhotoVerificationBadge';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { Confetti } from './Confetti';
import { VerificationHeader } from './VerificationHeader';
import { verificationStatusMessages as messages } from './verificationStatus.messages';

const NAME = AccountVerificationRoute.AccountVerificationCompleted;

/** Celebrates an account that is verified in every way. */
export function AccountVerificationCompletedScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { avatarSrc } = useAccountVerificationData();
  const close = useCloseScreen();
  useScreenEvents(NAME);
  return (
    <Screen name={NAME}>
      <VerificationHeader onClose={() => close()} />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <Text component="h1" variant="h2" align="center">
          {formatMessage(messages.completedTitle)}
        </Text>
        <Avatar size={128} src={avatarSrc} alt="User avatar" />
        <Text variant="h4" align="center">
          {formatMessage(messages.completedSubtitle)}
        </Text>
        <Box cx={styles.badges}>
          <PhoneVerificationBadge color="primary" />
          <EmailVerificationBadge color="primary" />
          <FacebookVerificationBadge color="primary" />
          <CertaloVerificationBadge color="primary" />
          <PhotoVerificationBadge color="primary" />
        </Box>
        <Text align="center">{formatMessage(messages.completedDescription)}</Text>
      </ScreenContent>
      <ScreenFooter gutter>
        <Button variant="primary" fullWidth onClick={() => close()}>
          {formatMessage(messages.done)}
        </Button>
      </ScreenFooter>
      <Confetti />
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(3), paddingVertical: spacing(3) },
  badges: { flexDirection: 'row', gap: spacing(1) },
}));
