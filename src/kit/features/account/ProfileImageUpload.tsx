import type { Ref } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { FileSelect } from '@/kit/core/file/FileSelect';
import { Image } from '@/kit/core/Image';
import { AvatarEmployer } from '@/kit/core/icons/AvatarEmployer';
import { AvatarUserSquare } from '@/kit/core/icons/AvatarUserSquare';
import { Camera } from '@/kit/core/icons/Camera';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { ChosenFile } from '@/platform/photos/fileChooser';

interface ProfileImageUploadProps {
  /** The current picture. */
  src?: string;
  alt?: string;
  /** Placeholder while there is no picture. */
  variant?: 'user' | 'employer';
  /** Largest file size in bytes. */
  maxSize?: number;
  /** The chosen picture is being uploaded. */
  loading?: boolean;
  onSelect: (file: ChosenFile) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const messages = defineMessages({
  upload: {
    id: 'account.ProfileImageUpload.upload',
    defaultMessage: 'Upload image',
    description: 'Chooses another profile picture',
  },
  loading: {
    id: 'account.ProfileImageUpload.loading',
    defaultMessage: 'Loading image',
    description: 'The chosen profile picture is on its way',
  },
  user: {
    id: 'account.ProfileImageUpload.userPlaceholderAlt',
    defaultMessage: 'User placeholder image',
    description: 'Says what stands where a person has no picture',
  },
  employer: {
    id: 'account.ProfileImageUpload.employerPlaceholderAlt',
    defaultMessage: 'Employer placeholder image',
    description: 'Says what stands where an employer has no picture',
  },
});

const figures = {
  user: { Figure: AvatarUserSquare, suffix: 'UserEmptyState' },
  employer: { Figure: AvatarEmployer, suffix: 'EmployerEmptyState' },
};

const JPEG = ['image/jpeg', 'image/jpg'];

/** The picture of a person or an employer; a press chooses another. */
export function ProfileImageUpload({
  src,
  alt,
  variant = 'user',
  maxSize = 10_000_000,
  loading = false,
  onSelect,
  testId,
  ref,
}: ProfileImageUploadProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  const { Figure, suffix } = figures[variant];
  const id = (part: string) => testId && testId + part;
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      {src ? (
        <Image src={src} alt={alt} resizeMode="contain" cx={styles.picture} />
      ) : (
        <Figure titleAccess={formatMessage(messages[variant])} cx={styles.picture} testId={id(suffix)} />
      )}
      <Box cx={styles.strip}>
        {loading ? (
          <Spinner aria-label={formatMessage(messages.loading)} color={alwaysLight} testId={id('Loading')} />
        ) : (
          <Camera cx={styles.camera} />
        )}
      </Box>
      <FileSelect
        fileTypes={JPEG}
        maxSize={maxSize}
        onSelect={({ files: [file] }) => file && onSelect(file)}
        ButtonProps={{ variant: 'flat', 'aria-label': formatMessage(messages.upload) }}
        cx={styles.button}
        testId={id('.FileSelect')}
      >
        {null}
      </FileSelect>
    </Box>
  );
}

const SIZE = 96;

const useStyles = makeStyles(({ palette, shape }) => ({
  root: {
    width: SIZE,
    height: SIZE,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.quartz,
  },
  picture: { width: SIZE, height: SIZE, borderRadius: shape.borderRadius },
  /** Lies over the whole picture. */
  button: { position: 'absolute', inset: 0, height: SIZE },
  strip: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0000004D',
    borderBottomLeftRadius: shape.borderRadius,
    borderBottomRightRadius: shape.borderRadius,
  },
  camera: { color: palette.common.alwaysLight },
}));
