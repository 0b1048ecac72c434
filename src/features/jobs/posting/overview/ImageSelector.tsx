import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Image } from '@/kit/core/Image';
import { AvatarEmployer } from '@/kit/core/icons/AvatarEmployer';
import { Camera } from '@/kit/core/icons/Camera';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import { type PickedPhoto, pickPhotos } from '@/platform/photos/photoPicker';

const SIZE = 96;

interface ImageSelectorProps {
  src?: string;
  /** The picture is being uploaded. */
  loading: boolean;
  onSelect: (photo: PickedPhoto) => void;
  /** What the picture is of. */
  'aria-label': string;
  testId: string;
}

/** A picture that a press replaces by one from the phone's library. */
export function ImageSelector({ src, loading, onSelect, testId, ...props }: ImageSelectorProps) {
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  const { screenName } = useScreen();

  const { run: pick } = useSingleAction(async () => {
    const access = await PermissionHelper.checkAndRequestPermission(LDPermission.PhotoGallery, screenName);
    if (access !== CheckResult.GRANTED && access !== CheckResult.LIMITED) return;
    const [photo] = await pickPhotos();
    if (photo) onSelect(photo);
  });

  return (
    <ButtonBase {...props} aria-busy={loading} onClick={() => pick()} cx={styles.root} testId={testId}>
      {src ? (
        <Image src={src} resizeMode="contain" cx={styles.picture} testId={`${testId}.image`} />
      ) : (
        <AvatarEmployer cx={styles.picture} testId={`${testId}.employerPlaceholder`} />
      )}
      <Box cx={styles.band}>
        <Camera htmlColor={alwaysLight} />
      </Box>
      {loading && <Spinner cx={styles.spinner} testId={`${testId}.spinner`} />}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  root: {
    width: SIZE,
    height: SIZE,
    borderRadius: shape.borderRadiusSmall,
    overflow: 'hidden',
    // Logos of any shape, also the round placeholder, leave room in the tile.
    backgroundColor: palette.divider,
  },
  picture: { width: SIZE, height: SIZE },
  band: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  spinner: { position: 'absolute', inset: 0 },
}));
