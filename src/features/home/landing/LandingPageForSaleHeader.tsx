import { useIntl } from 'react-intl';
import { RefreshFeedButton } from '@/domain/feed/header/RefreshFeedButton';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LandingPageFilterButton } from './LandingPageFilterButton';
import { landingMessages as messages } from './landing.messages';

export const FOR_SALE_HEADER_HEIGHT = 48;

/** Names the feed below it, and lets people narrow it. */
export function LandingPageForSaleHeader({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="h5" component="h1" noWrap cx={styles.title}>
        {formatMessage(messages.forSale)}
      </Text>
      <LandingPageFilterButton testId={testId && `${testId}.filter`} />
      <RefreshFeedButton />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    height: FOR_SALE_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
  title: { flex: 1 },
}));
