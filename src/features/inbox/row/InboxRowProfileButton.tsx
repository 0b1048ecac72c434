import { useIntl } from 'react-intl';
import { ButtonBase, type ButtonBaseProps } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { nameAction } from './nameAction';
import { rowMessages } from './row.messages';

interface InboxRowProfileButtonProps extends Pick<ButtonBaseProps, 'onLongClick'> {
  userId: string;
  name: string;
  /** Size of the picture. */
  size: number;
}

/** Lies over somebody's picture and leads to their profile. */
export function InboxRowProfileButton({ userId, name, size, ...props }: InboxRowProfileButtonProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  return (
    <ButtonBase
      {...props}
      // The keyboard goes from conversation to conversation; the profile is also behind their header.
      tabIndex={-1}
      aria-label={nameAction(formatMessage(rowMessages.viewProfile), name)}
      cx={[styles.root, { width: size, height: size, borderRadius: size / 2 }]}
      onClick={() => navigation.navigate(ProfileRoute.PublicProfile, { userId })}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { position: 'absolute', top: spacing(2), left: spacing(2) },
}));
