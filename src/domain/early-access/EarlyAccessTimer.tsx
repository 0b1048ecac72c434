import { useIntl } from 'react-intl';
import { getRemainingTimeString } from '@/config/format/remainingTime';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { InfoOutlined } from '@/kit/core/icons/InfoOutlined';
import { PremiumDiamond } from '@/kit/core/icons/PremiumDiamond';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PremiumRoute } from '@/navigation/routes/premium';
import { PromotedProductsRoute } from '@/navigation/routes/selling';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { earlyAccessMessages as messages } from './earlyAccess.messages';
import { PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS } from './heldBack';
import { useCountdown } from './useCountdown';

interface EarlyAccessTimerProps {
  /** When the listing was posted, as an epoch time in milliseconds. */
  initialTime: number;
  /** The short form for rows of a list. */
  variant?: 'myListings';
  testId?: string;
}

/** Says for how long a new listing is still kept for premium members. */
export function EarlyAccessTimer({ variant, ...props }: EarlyAccessTimerProps) {
  return variant === 'myListings' ? <MinutesLeft {...props} /> : <TimeLeft {...props} />;
}

type Props = Omit<EarlyAccessTimerProps, 'variant'>;

function MinutesLeft({ initialTime, testId }: Props) {
  const { formatMessage } = useIntl();
  const { timeRemaining } = useCountdown({
    targetTime: PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS,
    start: initialTime,
    interval: 60_000,
  });
  return (
    <Text
      variant="tertiaryBody2"
      color="secondary"
      align="right"
      noWrap
      testId={testId && `${testId}MyListingsTimer`}
    >
      {getRemainingTimeString({ seconds: timeRemaining, asMinutes: true })}
      {formatMessage(messages.minutesRemaining)}
    </Text>
  );
}

function TimeLeft({ initialTime, testId = '' }: Props) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const hasExplanation = useHasScreen(PromotedProductsRoute.PromotedPopUp);
  const { timeRemaining } = useCountdown({
    targetTime: PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS,
    start: initialTime,
  });
  const explain = () =>
    navigation.navigate(PromotedProductsRoute.PromotedPopUp, {
      height: 350,
      title: formatMessage(messages.title),
      description: formatMessage(messages.description),
      iconVariant: 'purple_gem',
      ctaRoute: PremiumRoute.PremiumSubscriptionLandingPage,
    });
  return (
    <Box cx={styles.root} testId={testId}>
      <PremiumDiamond />
      <Text testId={`${testId}text`}>
        {formatMessage(messages.title)} {getRemainingTimeString({ seconds: timeRemaining })}
      </Text>
      {hasExplanation && (
        <IconButton aria-label={formatMessage(messages.info)} onClick={explain} testId={`${testId}iconBtn`}>
          <InfoOutlined />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
  },
}));
