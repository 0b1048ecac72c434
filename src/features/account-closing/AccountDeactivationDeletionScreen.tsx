import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { RadioBox } from '@/kit/core/form/RadioBox';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAccountDeactivationDeletionProvider } from './AccountDeactivationDeletionProvider';
import { accountClosingMessages as messages } from './accountClosing.messages';
import { StepFrame } from './StepFrame';

const ROUTE = AccountSettingsRoute.AccountDeactivationDeletion;

const nextScreens = {
  deactivate: AccountSettingsRoute.AccountDeactivation,
  delete: AccountSettingsRoute.AccountDeletion,
};

type Choice = keyof typeof nextScreens;

/** Asks whether the account is to be deactivated or deleted. */
export function AccountDeactivationDeletionScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { reason, userInfo } = useAccountDeactivationDeletionProvider();
  const [choice, setChoice] = useState<Choice>();
  useScreenEvents(ROUTE);

  return (
    <StepFrame
      name={ROUTE}
      title={formatMessage(messages.title)}
      userInfo={userInfo}
      footer={
        <Button
          variant="primary"
          size="large"
          fullWidth
          disabled={!choice}
          onClick={() => choice && navigation.navigate(nextScreens[choice], { userInfo })}
        >
          {formatMessage(messages.next)}
        </Button>
      }
    >
      <Box cx={styles.reason}>
        <Text variant="primaryBody1">{formatMessage(messages.reason)}</Text>
        <Text>{reason}</Text>
      </Box>
      <RadioGroup
        aria-label={formatMessage(messages.title)}
        name="accountAction"
        value={choice}
        cx={styles.choices}
      >
        <RadioBox
          id="deactivate-account"
          value="deactivate"
          label={formatMessage(messages.deactivateAccount)}
          text={formatMessage(messages.deactivateAccountMsg)}
          onPress={() => setChoice('deactivate')}
          testId="AccountDeactivationDeletionContent.deactivate"
        />
        <RadioBox
          id="delete-account"
          value="delete"
          label={formatMessage(messages.deleteAccount)}
          text={formatMessage(messages.deleteAccountMsg)}
          onPress={() => setChoice('delete')}
          testId="AccountDeactivationDeletionContent.delete"
        />
      </RadioGroup>
    </StepFrame>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  reason: { gap: spacing(0.5) },
  choices: { gap: spacing(2) },
}));
