import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { EmailOutlined } from '@/kit/core/icons/EmailOutlined';
import { InlineChallengeLockAndKey } from '@/kit/core/icons/InlineChallengeLockAndKey';
import { PhoneOutlined } from '@/kit/core/icons/PhoneOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ClosableDialogPage } from '../ClosableDialogPage';
import { sendCodeMessages as messages } from './inlineChallenge.messages';
import { MfaType } from './MfaType';

interface InlineChallengeSendCodeProps {
  variant: MfaType;
  phoneRedactedDisplayText?: string;
  emailRedactedDisplayText?: string;
  onSubmit: (request: { variant: MfaType }) => Promise<unknown>;
  /** Called when people can't reach their phone. */
  onNoAccess: () => void;
  onClose: () => void;
  testId?: string;
}

/** Shows where the code will go, and sends it. */
export function InlineChallengeSendCode({
  variant,
  phoneRedactedDisplayText = '',
  emailRedactedDisplayText,
  onSubmit,
  onNoAccess,
  onClose,
  testId,
}: InlineChallengeSendCodeProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { run: send, loading } = useSingleAction(() => onSubmit({ variant }));
  const isPhone = variant === MfaType.Phone;
  return (
    <ClosableDialogPage
      onClose={onClose}
      actions={
        <Button
          fullWidth
          variant="primary"
          loading={loading}
          onClick={send}
          testId={testId && `${testId}SendCodeButton`}
        >
          {formatMessage(messages.sendCode)}
        </Button>
      }
    >
      <InlineChallengeLockAndKey cx={styles.picture} />
      <Text variant="h4" component="h2" align="center">
        {formatMessage(messages.header)}
      </Text>
      <Text align="center">{formatMessage(isPhone ? messages.helpText : messages.emailHelpText)}</Text>
      <Box cx={styles.destination}>
        {isPhone ? <PhoneOutlined /> : <EmailOutlined />}
        <Box cx={styles.texts}>
          <Text>{formatMessage(isPhone ? messages.phoneNumberFieldLabel : messages.emailFieldLabel)}</Text>
          <Text color="secondary">
            {isPhone ? `(###) ###-${phoneRedactedDisplayText}` : emailRedactedDisplayText}
          </Text>
        </Box>
      </Box>
      <Divider cx={styles.divider} />
      {isPhone && (
        <>
          <Text variant="secondaryBody2">{formatMessage(messages.ratesText)}</Text>
          <Button variant="flat" onClick={onNoAccess} testId={testId && `${testId}NoAccessButton`}>
            {formatMessage(messages.noAccessButton)}
          </Button>
        </>
      )}
    </ClosableDialogPage>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  picture: { width: 120, height: 120 },
  destination: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flexShrink: 1 },
  divider: { alignSelf: 'stretch' },
}));
