import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { LightBulbOutlined } from '@/kit/core/icons/LightBulbOutlined';
import { Sparkles } from '@/kit/core/icons/Sparkles';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { dashboardMessages as messages } from './dashboard.messages';

export const LIGHT_BULB_SIZE = 48;

export function SellerInsightsHeader({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <Box>
        <LightBulbOutlined cx={styles.bulb} />
        <Sparkles fontSize="small" cx={styles.sparkles} />
      </Box>
      <Text component="h1" variant="h2" align="center" color="link">
        {formatMessage(messages.insightsTitle)}
      </Text>
      <Text align="center" cx={styles.subtitle}>
        {formatMessage(messages.insightsSubtitle)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { alignItems: 'center', padding: spacing(1, 2, 0) },
  bulb: { width: LIGHT_BULB_SIZE, height: LIGHT_BULB_SIZE, color: palette.text.link },
  sparkles: {
    position: 'absolute',
    top: -4,
    right: -10,
    color: palette.text.link,
    transform: [{ rotate: '90deg' }],
  },
  subtitle: { marginTop: spacing(1) },
}));
