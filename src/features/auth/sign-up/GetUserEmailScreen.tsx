import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { getLDNavigationBackButton, getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDButton } from '@/kit/native/LDButton';
import { LDInput } from '@/kit/native/LDInput';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useWhenLeft } from '@/navigation/useWhenLeft';
import { getUserEmailMessages as messages } from './getUserEmail.messages';

export interface GetUserEmailParams {
  /** Goes on with the sign-in that lacked name and address. */
  onUserInfoEntered: (name: string, email: string) => void;
  /** Called instead when the screen is left without name and address. */
  onAborted?: () => void;
}

const screen = AuthScreen.EmailVerifyPrompt;
const SHORTEST_NAME = 3;

/** Asks for what an outside provider keeps to itself. */
export function GetUserEmailScreen() {
  const params = useRequiredRouteParams<GetUserEmailParams>('onUserInfoEntered');
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [email, setEmail] = useState('');
  const [name, setName] = useState('');
  const [errors, setErrors] = useState<{ email?: string; name?: string }>({});
  const isSaved = useRef(false);
  const close = useCloseScreen();
  useWhenLeft(() => {
    if (!isSaved.current) params?.onAborted?.();
  });

  function save() {
    if (isSaved.current) return;
    LdAnalyticsAuthShared.trackEmailVerificationUiEventClick(screen, AuthScreenElement.Save);
    if (!email.trim()) {
      setErrors({ ...errors, email: formatMessage(messages.invalidEmail) });
    } else if (name.trim().length < SHORTEST_NAME) {
      setErrors({ name: formatMessage(messages.invalidName) });
    } else {
      setErrors({});
      isSaved.current = true;
      params?.onUserInfoEntered(name, email);
      close();
    }
  }

  return (
    <LDScreen screenName={screen}>
      <LDNavigationBar
        title={formatMessage(messages.welcome)}
        leftItems={[getLDNavigationBackButton()]}
        rightItems={[getLDNavigationCancelButton(screen)]}
        baseTestID="get-user-email-screen"
      />
      <Box cx={styles.fields}>
        <LDInput
          title={formatMessage(messages.emailPrompt)}
          hint={formatMessage(messages.emailHint)}
          text={email}
          textChangeHandler={setEmail}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          error={errors.email}
          baseTestID="get-user-email-screen.email-address-field"
        />
        <LDInput
          title={formatMessage(messages.namePrompt)}
          text={name}
          textChangeHandler={setName}
          autoComplete="name"
          error={errors.name}
          baseTestID="get-user-email-screen.name-address-field"
        />
      </Box>
      <Box cx={styles.button}>
        <LDButton
          title={formatMessage(messages.save)}
          onClick={save}
          baseTestID="get-user-email-screen.create-account-button"
        />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  fields: { flexGrow: 1, marginTop: spacing(4), marginHorizontal: spacing(2), gap: spacing(2) },
  button: { padding: spacing(2) },
}));
