import { useIntl } from 'react-intl';
import { AuthScreenElement } from '@/analytics/auth/authNames';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { authButtonMessages } from '@/kit/features/auth/authButtons.messages';
import { getPlatformOrder, type ProviderKey } from '@/kit/features/auth/getPlatformOrder';
import {
  LDAppleLoginButton,
  LDEmailLoginButton,
  LDFacebookLoginButton,
  LDGoogleLoginButton,
} from '@/kit/native/LDLoginButton';
import { SignInWithAppleNative } from '@/platform/services/signInApple';
import { facebookLogin } from '@/platform/services/signInFacebook';
import { googleSignIn } from '@/platform/services/signInGoogle';

export interface ProviderAction {
  start: () => void;
  loading?: boolean;
}

interface ProviderButtonsProps {
  actions: Record<ProviderKey, ProviderAction>;
  onClick: (element: AuthScreenElement) => void;
}

const buttons = {
  Google: { Button: LDGoogleLoginButton, element: AuthScreenElement.LoginGoogle },
  Facebook: { Button: LDFacebookLoginButton, element: AuthScreenElement.LoginFacebook },
  Apple: { Button: LDAppleLoginButton, element: AuthScreenElement.LoginApple },
  Email: { Button: LDEmailLoginButton, element: AuthScreenElement.LoginEmail },
};

const isOffered: Record<ProviderKey, boolean> = {
  Google: googleSignIn.isAvailable,
  Facebook: facebookLogin.isAvailable,
  Apple: SignInWithAppleNative.isAvailable,
  Email: true,
};

const offered = getPlatformOrder().filter((key) => isOffered[key]);

export const providerElements = offered.map((key) => buttons[key].element);

/** The ways into the marketplace. While one of them is under way the others wait. */
export function ProviderButtons({ actions, onClick }: ProviderButtonsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isBusy = Object.values(actions).some(({ loading }) => loading);

  return (
    <Box cx={styles.root}>
      {offered.map((key) => {
        const { Button, element } = buttons[key];
        return (
          <Button
            key={key}
            isFullWidth
            buttonText={formatMessage(authButtonMessages[key])}
            loading={actions[key].loading}
            baseTestID={`auth-landing-screen.login-buttons.${key.toLowerCase()}`}
            onClick={() => {
              if (isBusy) return;
              onClick(element);
              actions[key].start();
            }}
          />
        );
      })}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1.5) } }));
