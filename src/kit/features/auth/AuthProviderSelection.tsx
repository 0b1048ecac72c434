import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Email } from '@/kit/core/icons/Email';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AppleButton } from './AppleButton';
import { authButtonMessages } from './authButtons.messages';
import { FacebookButton } from './FacebookButton';
import { GoogleButton } from './GoogleButton';
import { getPlatformOrder, type ProviderKey } from './getPlatformOrder';

/** Signs in with a provider. A failure may be returned as `error` in place of rejecting. */
type ProviderHandler = () => Promise<{ error?: unknown } | undefined>;

interface AuthProviderSelectionProps {
  /** A provider without a handler isn't offered. */
  onFacebookClick?: ProviderHandler;
  onGoogleClick?: ProviderHandler;
  onAppleClick?: ProviderHandler;
  onEmailClick?: () => void;
  setError?: (error: unknown) => void;
  /** Loading states of the buttons, where the caller knows better which sign-in runs. */
  socialSignInLoadingOverrides?: {
    facebookLoading?: boolean;
    googleLoading?: boolean;
    appleLoading?: boolean;
    emailLoading?: boolean;
  };
  /** Order of the providers, in place of the platform's own. */
  order?: readonly ProviderKey[];
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** All ways to sign in, one below the other. */
export function AuthProviderSelection({
  onFacebookClick,
  onGoogleClick,
  onAppleClick,
  onEmailClick,
  setError,
  socialSignInLoadingOverrides: { facebookLoading, googleLoading, appleLoading, emailLoading } = {},
  order = getPlatformOrder(),
  testId,
  ref,
}: AuthProviderSelectionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [runningProvider, setRunningProvider] = useState<ProviderKey>();

  const handle = (handler: ProviderHandler, key: ProviderKey) => async () => {
    setRunningProvider(key);
    try {
      const result = await handler();
      if (result?.error) setError?.(result.error);
    } catch (error) {
      setError?.(error);
    }
    setRunningProvider(undefined);
  };
  const idOf = (key: ProviderKey) => testId && testId + key;

  const providers = {
    Google: { Provider: GoogleButton, handler: onGoogleClick, loading: googleLoading },
    Facebook: { Provider: FacebookButton, handler: onFacebookClick, loading: facebookLoading },
    Apple: { Provider: AppleButton, handler: onAppleClick, loading: appleLoading },
  };

  const entries = order.map((key) => {
    if (key === 'Email') {
      return (
        <Button
          key={key}
          fullWidth
          startIcon={Email}
          loading={emailLoading}
          onClick={onEmailClick}
          testId={idOf(key)}
        >
          {formatMessage(authButtonMessages.Email)}
        </Button>
      );
    }
    const { Provider, handler, loading = runningProvider === key } = providers[key];
    return (
      handler && <Provider key={key} loading={loading} onClick={handle(handler, key)} testId={idOf(key)} />
    );
  });

  return (
    <Box ref={ref} cx={styles.root}>
      {entries}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', gap: spacing(2), marginTop: spacing(2) },
}));
