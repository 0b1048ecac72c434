import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Camera } from '@/kit/core/icons/Camera';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { photoMessages as messages } from './photo.messages';

const SIZE = 128;

interface UserProfilePhotoPressableProps {
  src?: string | null;
  onClick: () => void;
  'aria-label': string;
  testId?: string;
}

/** A photo that can be changed. */
export function UserProfilePhotoPressable({ src, ...props }: UserProfilePhotoPressableProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  return (
    <ButtonBase {...props} cx={styles.root}>
      <Avatar size={SIZE} variant="userSmall" src={src} alt={formatMessage(messages.avatarAlt)} />
      <Box cx={styles.band}>
        <Camera htmlColor={alwaysLight} />
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  band: {
    position: 'absolute',
    bottom: 0,
    width: SIZE,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${palette.common.alwaysDark}99`,
  },
}));
