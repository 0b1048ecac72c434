import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { Screen } from '@/frame/Screen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

interface PreviewProps {
  preview?: { uri: string };
  onCancel: () => void;
  testId?: string;
}

/** One photo as large as the screen. */
export function Preview({ preview, onCancel, testId = 'Preview' }: PreviewProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  const { width, height } = useWindowDimensions();
  return (
    <Screen name="Preview" StatusBarProps={{ barStyle: 'light-content' }} cx={styles.root} testId={testId}>
      <ScreenContent cx={styles.content}>
        {preview && (
          <Image
            src={preview.uri}
            alt=""
            resizeMode="contain"
            ratio={width / height}
            cx={{ width, height }}
          />
        )}
      </ScreenContent>
      <IconButton
        aria-label={formatMessage(commonActions.close)}
        onClick={onCancel}
        cx={styles.cancel}
        testId="CancelButton"
      >
        <CloseOutlined htmlColor={alwaysLight} />
      </IconButton>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.common.alwaysDark },
  content: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  cancel: { position: 'absolute', top: spacing(2), left: spacing(2) },
}));
