import { useIntl } from 'react-intl';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { frameMessages } from './frame.messages';
import { Screen } from './Screen';

export const NOT_AVAILABLE_ROUTE = 'NotAvailable';

/** Where a move ends whose screen this build doesn't have. */
export function NotAvailableScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Screen name={NOT_AVAILABLE_ROUTE}>
      <ScreenHeader gutter leftAction={<BackButton onClick={() => LDNavigation.goBack()} />} />
      <ScreenContent gutter cx={styles.content}>
        <Text variant="h4" component="h1" align="center">
          {formatMessage(frameMessages.notAvailableTitle)}
        </Text>
        <Text color="secondary" align="center">
          {formatMessage(frameMessages.notAvailableText)}
        </Text>
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { justifyContent: 'center', gap: spacing(1), paddingBottom: spacing(10) },
}));
