import { useIntl } from 'react-intl';
import { usePremiumEarlyAccessSellerMessaging } from '@/config/experiments/features';
import { promotionTextForPurchasedPromos } from '@/data/promotions';
import { ListingState } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { NamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { MyListing } from '../data/MyListingsDataContext';
import { useMyListingsBusinessPortalEntryPoints } from '../useMyListingsBusinessPortalEntryPoints';
import { rowMessages as messages, timeLeftMessage } from './row.messages';

interface MyListingsListItemPillStackProps {
  listing: MyListing;
  showEarlyAccess: boolean;
  testId?: string;
}

/** What has become of a listing, in a word with a dot before it. */
export function MyListingsListItemPillStack({
  listing,
  showEarlyAccess,
  testId,
}: MyListingsListItemPillStackProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { palette } = useTheme();
  const { showBusinessPortalEntrypoints } = useMyListingsBusinessPortalEntryPoints({ listing });
  const pill = usePill(listing, showEarlyAccess);
  const promos = listing.purchasedItemPromos;
  const hasTimeLeft = listing.state !== ListingState.Sold && !promos?.hasActiveSubscription;
  const timeLeft = hasTimeLeft ? promotionTextForPurchasedPromos(promos) : '';
  return (
    <Box cx={styles.root} testId={testId}>
      {pill && (
        <>
          <Box cx={[styles.dot, { backgroundColor: palette.common[pill.color] }]} />
          <Text variant="tertiaryBody1" noWrap cx={styles.text}>
            {pill.text}
          </Text>
        </>
      )}
      {timeLeft !== '' && !showBusinessPortalEntrypoints && (
        <Text variant="tertiaryBody2" color="secondary">
          {formatMessage(timeLeftMessage, { timeLeft })}
        </Text>
      )}
    </Box>
  );
}

/** The first that applies. */
function usePill(
  { state, soldWithPromotion, purchasedItemPromos: promos }: MyListing,
  showEarlyAccess: boolean,
): { text: string; color: NamedColor } | undefined {
  const { formatMessage } = useIntl();
  const { listingsMessage } = usePremiumEarlyAccessSellerMessaging();
  if (state === ListingState.Sold) {
    const text = formatMessage(soldWithPromotion ? messages.promotionSold : messages.sold);
    return { text, color: 'glacialBlue' };
  }
  if (promos?.hasActiveSubscription || promos?.isPromoted) {
    return { text: promos.activePromos?.labelName ?? '', color: 'larchYellow' };
  }
  if (promos?.hasExpiredPromos) return { text: formatMessage(messages.promotionExpired), color: 'limestone' };
  return showEarlyAccess && listingsMessage ? { text: listingsMessage, color: 'premiumButton' } : undefined;
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  dot: { width: spacing(1), height: spacing(1), marginRight: spacing(0.75), borderRadius: spacing(0.5) },
  text: { flexShrink: 1 },
}));
