import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDNavigation } from '@/navigation/LDNavigation';
import { OS } from '@/platform/device/os';

interface PremiumOfferHeaderProps {
  decorator: string;
  title: string;
  /** Parts of it can be bold: "Save <b>half</b>". */
  description: string;
  testId?: string;
}

/** Windows below this height have no room to spare. */
const COMPACT = { android: 1000, ios: 800 }[OS];

const GRADIENT = ['#2B1F86', '#4A3DE0'] as const;

/** The server's text is data: anything but bold parts stays as it was written. */
function boldParts(text: string, testId?: string): ReactNode[] {
  return text.split(/<b>(.*?)<\/b>/s).map((part, index) =>
    index % 2 ? (
      <Text key={part} variant="primaryBody1" color="inherit" testId={testId && `${testId}BoldSpan`}>
        {part}
      </Text>
    ) : (
      part
    ),
  );
}

/** Heading of an offer that is for this person alone. */
export function PremiumOfferHeader({ decorator, title, description, testId }: PremiumOfferHeaderProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { spacing, palette } = useTheme();
  const styles = useStyles();
  const { alwaysLight } = palette.common;
  return (
    <LinearGradient colors={GRADIENT} style={{ paddingTop: top }} testID={testId}>
      <Box cx={styles.bar}>
        <IconButton
          aria-label={formatMessage(commonActions.close)}
          onClick={() => LDNavigation.goBack()}
          testId={testId && `${testId}CloseButton`}
        >
          <CloseOutlined htmlColor={alwaysLight} />
        </IconButton>
      </Box>
      <Box cx={[styles.texts, { paddingTop: spacing(height < COMPACT ? 2 : 5.5) }]}>
        {decorator ? (
          <Text variant="secondaryBody1" cx={styles.decorator}>
            {decorator}
          </Text>
        ) : null}
        <Text component="h1" variant="h1" align="center" cx={styles.light}>
          {title}
        </Text>
        <Text align="center" cx={styles.light}>
          {boldParts(description, testId)}
        </Text>
      </Box>
    </LinearGradient>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing }) => ({
  bar: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: spacing(1) },
  texts: { alignItems: 'center', gap: spacing(2), paddingHorizontal: spacing(2), paddingBottom: spacing(4) },
  light: { color: common.alwaysLight },
  decorator: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(0.5),
    borderRadius: spacing(2),
    overflow: 'hidden',
    color: common.alwaysDark,
    backgroundColor: common.larchYellow,
  },
}));
