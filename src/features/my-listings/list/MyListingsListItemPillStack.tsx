import { useIntl } from 'react-intl';
import { usePremiumEarlyAccessSellerMessaging } from '@/config/experiments/features';
import { promotionTextForPurchasedPromos } from '@/data/promotions';
import { getPromoState, type PromoState } from '@/domain/selling/getPromoState';
import { ListingState } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { useClock } from '@/kit/core/hooks/useClock';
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

/** State of a listing, in a word with a dot before it. */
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
  const timeLeft = useClock(() => (hasTimeLeft ? promotionTextForPurchasedPromos(promos) : ''));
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

function usePill(listing: MyListing, showEarlyAccess: boolean) {
  const { formatMessage } = useIntl();
  const { listingsMessage } = usePremiumEarlyAccessSellerMessaging();
  const state = getPromoState(listing, showEarlyAccess && listingsMessage !== '');
  const label = listing.purchasedItemPromos?.activePromos?.labelName ?? '';
  const pills: Record<PromoState, { text: string; color: NamedColor }> = {
    sold: { text: formatMessage(messages.sold), color: 'glacialBlue' },
    promotionSold: { text: formatMessage(messages.promotionSold), color: 'glacialBlue' },
    subscription: { text: label, color: 'larchYellow' },
    promoted: { text: label, color: 'larchYellow' },
    expired: { text: formatMessage(messages.promotionExpired), color: 'limestone' },
    earlyAccess: { text: listingsMessage, color: 'premiumButton' },
  };
  return state && pills[state];
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  dot: { width: spacing(1), height: spacing(1), marginRight: spacing(0.75), borderRadius: spacing(0.5) },
  text: { flexShrink: 1 },
}));
