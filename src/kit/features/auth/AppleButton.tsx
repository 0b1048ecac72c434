import { useIntl } from 'react-intl';
import { AppleSignIn } from '@/kit/core/icons/AppleSignIn';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AuthButton } from './AuthButton';
import { authButtonMessages } from './authButtons.messages';
import type { ProviderButtonProps } from './GoogleButton';

export function AppleButton(props: ProviderButtonProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <AuthButton
      title={formatMessage(authButtonMessages.Apple)}
      icon={AppleSignIn}
      buttonStyles={styles}
      color="alwaysDark"
      {...props}
    />
  );
}

const useStyles = makeStyles(({ palette: { common } }) => ({
  root: { backgroundColor: common.alwaysLight, borderWidth: 1, borderColor: '#000000' },
  pressed: { backgroundColor: '#eeeeee' },
}));
