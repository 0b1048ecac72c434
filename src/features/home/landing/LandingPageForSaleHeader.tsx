import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { landingMessages as messages } from './landing.messages';

/** Names the feed below it. */
export function LandingPageForSaleHeader({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="h5" component="h1" noWrap>
        {formatMessage(messages.forSale)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
}));
