import { useIntl } from 'react-intl';
import { Facebook } from '@/kit/core/icons/Facebook';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AuthButton } from './AuthButton';
import { authButtonMessages } from './authButtons.messages';
import type { ProviderButtonProps } from './GoogleButton';

export function FacebookButton(props: ProviderButtonProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <AuthButton
      title={formatMessage(authButtonMessages.Facebook)}
      icon={Facebook}
      buttonStyles={styles}
      {...props}
    />
  );
}

const useStyles = makeStyles(() => ({
  root: { backgroundColor: '#1877f2' },
  pressed: { backgroundColor: '#1053a9' },
}));
