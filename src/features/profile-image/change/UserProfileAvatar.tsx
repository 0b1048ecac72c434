import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { profileImageMessages as messages } from '../profileImage.messages';

const SIZE = 160;

interface UserProfileAvatarProps {
  src?: string | null;
  /** Another photo is on its way. */
  loading: boolean;
}

export function UserProfileAvatar({ src, loading }: UserProfileAvatarProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  return (
    <Box aria-busy={loading} cx={styles.root}>
      <Avatar size={SIZE} src={src} alt={formatMessage(messages.photo)} />
      {loading && (
        <Box cx={styles.veil}>
          <Spinner color={alwaysLight} />
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${palette.common.alwaysDark}99`,
  },
}));
