import { useIntl } from 'react-intl';
import { useAutosAnalytics } from '@/domain/verified-checkout/useAutosAnalytics';
import { useAutosNavigation } from '@/domain/verified-checkout/useAutosNavigation';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import {
  verifiedCheckoutMessages as messages,
  verifiedCheckoutDescription,
} from './verifiedCheckout.messages';

/** Tells buyers that they can pay for the car online. */
export function ItemDetailAutosVerifiedCheckout() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { logVerifiedCheckoutLearnMoreClick } = useAutosAnalytics();
  const { navigateToVerifiedCheckoutAboutPage } = useAutosNavigation();

  const learnMore = () => {
    logVerifiedCheckoutLearnMoreClick();
    navigateToVerifiedCheckoutAboutPage();
  };
  return (
    <Box>
      <Text component="h2" variant="h5" cx={styles.title}>
        {formatMessage(messages.title)}
      </Text>
      <Text>
        {formatMessage(verifiedCheckoutDescription, {
          link: (text) => (
            <Link key="link" variant="inherit" onClick={learnMore}>
              {text}
            </Link>
          ),
        })}
      </Text>
      <Box role="list" cx={styles.points}>
        {[messages.bulletPointOne, messages.bulletPointTwo].map((point) => (
          <Box key={point.id} role="listitem" cx={styles.point}>
            <Text aria-hidden>•</Text>
            <Text cx={styles.text}>{formatMessage(point)}</Text>
          </Box>
        ))}
      </Box>
      <Text>{formatMessage(messages.getStarted)}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  title: { marginBottom: spacing(1) },
  points: { paddingLeft: spacing(1), paddingRight: spacing(2), paddingVertical: spacing(2) },
  point: { flexDirection: 'row', gap: spacing(1) },
  text: { flex: 1 },
}));
