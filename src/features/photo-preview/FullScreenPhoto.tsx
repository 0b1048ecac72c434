import { useIntl } from 'react-intl';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPanAndZoomableImage } from '@/kit/native/LDPanAndZoomableImage';
import { LDNavigation } from '@/navigation/LDNavigation';

interface FullScreenPhotoProps {
  screenName: string;
  imageUri?: string;
  alt?: string;
}

/** One photo on the whole screen, to be looked at closely. */
export function FullScreenPhoto({ screenName, imageUri, alt }: FullScreenPhotoProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <LDScreen screenName={screenName} backgroundColor="alwaysDark" forceStatusBarTint="light">
      <Box cx={styles.root}>
        {imageUri && <LDPanAndZoomableImage imageUri={imageUri} alt={alt} />}
        <BackButton
          align="center"
          icon="close"
          color="alwaysDark"
          aria-label={formatMessage(commonActions.close)}
          onClick={() => LDNavigation.goBack()}
          cx={styles.close}
        />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  root: { flex: 1 },
  /** The close button has a disc of its own: photos are light and dark. */
  close: {
    position: 'absolute',
    top: spacing(2),
    left: spacing(2),
    borderRadius: touchTarget / 2,
    backgroundColor: palette.common.alwaysLight,
  },
}));
