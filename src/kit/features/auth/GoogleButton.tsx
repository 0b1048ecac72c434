import { useIntl } from 'react-intl';
import { GoogleSignIn } from '@/kit/core/icons/GoogleSignIn';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AuthButton, type AuthButtonProps } from './AuthButton';
import { authButtonMessages } from './authButtons.messages';

export type ProviderButtonProps = Partial<AuthButtonProps>;

/** `label` takes the place of "Continue with Google" where people don't sign in. */
export function GoogleButton({ label, ...props }: ProviderButtonProps & { label?: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <AuthButton
      title={label ?? formatMessage(authButtonMessages.Google)}
      icon={GoogleSignIn}
      buttonStyles={styles}
      iconStyle={styles.icon}
      {...props}
    />
  );
}

const useStyles = makeStyles(({ palette: { common } }) => ({
  root: { backgroundColor: '#4c8bf5' },
  pressed: { backgroundColor: '#295399' },
  icon: { color: common.alwaysDark, backgroundColor: common.alwaysLight, borderRadius: 20 },
}));
