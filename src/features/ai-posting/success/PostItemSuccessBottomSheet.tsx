import { BottomSheetView } from '@gorhom/bottom-sheet';
import { defineMessages, useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLogOnce } from '@/analytics/useLogOnce';
import { formatMoney } from '@/config/format/money';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { useGetMySellingListing } from '@/domain/selling/useGetMySellingListing';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Image } from '@/kit/core/Image';
import { BottomSheet } from '@/kit/core/sheet/BottomSheet';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const messages = defineMessages({
  posted: {
    id: 'phoenix.PostItemSuccess.title',
    defaultMessage: 'Item posted!',
    description: 'Heading after a listing was posted',
  },
  promote: {
    id: 'phoenix.PostItemSuccess.promote',
    defaultMessage: 'Sell 2x Faster',
    description: 'Button that leads to the promotions of the new listing',
  },
  manage: {
    id: 'phoenix.PostItemSuccess.manage',
    defaultMessage: 'Manage listings',
    description: 'Button that leads to the listings of the seller',
  },
});

const screen_name = PhoenixPostFlowScreenNames.PostFlowSuccess;
const {
  PostItemSuccessBottomSheet: SHEET,
  PostItemSuccessPromote,
  PostItemSuccessManageListings,
} = PhoenixPostFlowElementNames;
const HEIGHT = 488;

interface PostItemSuccessBottomSheetProps {
  listing: PostedListing;
  onClose: () => void;
}

export function PostItemSuccessBottomSheet({ listing, onClose }: PostItemSuccessBottomSheetProps) {
  useScreenEvents(screen_name);
  useLogOnce(() => phoenixTrackers.trackPhoenixUIShowEvent(SHEET, { screen_name }));
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  const { navigateToMyListings } = useMyListingsNavigation();
  const { title, price, listingId, photos } = listing;
  // The seller's listing tells of promotions left: whoever has one isn't led to buying another.
  const { listing: promotable } = useGetMySellingListing(listingId);

  function promote() {
    phoenixTrackers.trackPhoenixUIClickEvent(PostItemSuccessPromote, { screen_name });
    navigateToSellFaster({
      listingId: listingId ?? undefined,
      listing: promotable,
      originScreen: screen_name,
    });
  }
  function close() {
    phoenixTrackers.trackPhoenixUICloseEvent(SHEET, { screen_name });
    onClose();
  }
  function manage() {
    phoenixTrackers.trackPhoenixUIClickEvent(PostItemSuccessManageListings, { screen_name });
    navigateToMyListings();
  }

  return (
    <BottomSheet
      portal={false}
      snapPoints={[HEIGHT]}
      enableDynamicSizing={false}
      onClose={close}
      aria-label={formatMessage(messages.posted)}
      testId="PostItemSuccessBottomSheet"
    >
      <BottomSheetView style={[styles.content, { paddingBottom: bottom + 16 }]}>
        <Text component="h1" variant="h4" align="center">
          {formatMessage(messages.posted)}
        </Text>
        <Box cx={styles.item}>
          <Image src={photos?.[0]?.list?.url} cx={styles.photo} />
          <Text variant="h5">{formatMoney(price)}</Text>
          <Text variant="h6" align="center" numberOfLines={2}>
            {title}
          </Text>
        </Box>
        <Button variant="primary" size="large" fullWidth onClick={promote}>
          {formatMessage(messages.promote)}
        </Button>
        <Button variant="secondary" size="large" fullWidth onClick={manage}>
          {formatMessage(messages.manage)}
        </Button>
      </BottomSheetView>
    </BottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { height: HEIGHT - 24, gap: spacing(2), padding: spacing(2) },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(0.5) },
  photo: { width: 120, height: 120, borderRadius: 8 },
}));
