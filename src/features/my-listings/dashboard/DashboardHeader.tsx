import { useIntl } from 'react-intl';
import { ItemDashboardElementName } from '@/analytics/selling/sellingNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { ListingState } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import type { MyListing } from '../data/MyListingsDataContext';
import { rowMessages } from '../list/row.messages';
import { dashboardMessages as messages } from './dashboard.messages';
import { ItemPerformanceRow } from './ItemPerformanceRow';
import { SellFasterBanner } from './SellFasterBanner';
import { useDashboardActions } from './useDashboardActions';

const TEST_ID = 'item-dashboard-screen';

interface DashboardHeaderProps {
  listing: MyListing;
  hasBuyers: boolean;
}

/** The listing, and what its seller can do with it. */
export function DashboardHeader({ listing, hasBuyers }: DashboardHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const actions = useDashboardActions(listing, hasBuyers);
  const { user } = useCurrentUser();
  const canPromote = useHasScreen(LDNavigableRoute.SellFasterStack);
  const { listingId, title, formattedPrice, photos, state, itemActions, purchasedItemPromos } = listing;
  const canEdit = state !== ListingState.Sold;
  useLogOnce(() => canEdit && actions.trackShow(ItemDashboardElementName.EditPost));
  const canSellFaster =
    canPromote &&
    state === ListingState.Listed &&
    !purchasedItemPromos?.isPromoted &&
    Boolean(itemActions?.promos?.length);

  function openItem() {
    actions.trackClick(ItemDashboardElementName.ItemDetail);
    navigateToItemDetail({ listingId, prefillListing: listing });
  }

  return (
    <Box>
      <ListItem onClick={openItem}>
        <Image src={photos?.[0]?.list?.url} variant="rounded" cx={styles.image} />
        <ListItemContent>
          <Text variant="h5">{formattedPrice}</Text>
          <Text numberOfLines={2}>{title}</Text>
        </ListItemContent>
        <ChevronRightOutlined />
      </ListItem>
      {canEdit && (
        <Button
          variant="flat"
          startIcon={EditOutlined}
          onClick={actions.editPost}
          cx={styles.edit}
          testId={`${TEST_ID}.edit-post-link`}
        >
          {formatMessage(messages.editPost)}
        </Button>
      )}
      {canSellFaster && (
        <SellFasterBanner
          trackShowEvent={actions.trackShow}
          trackClickEvent={actions.trackClick}
          goToSellFaster={actions.sellFaster}
        />
      )}
      <Box cx={styles.buttons}>
        {state === ListingState.Listed && (
          <Button variant="primary" onClick={actions.askWhetherSold} cx={styles.main}>
            {formatMessage(messages.markSold)}
          </Button>
        )}
        {itemActions?.allowRating && (
          <Button variant="primary" onClick={actions.rateBuyer} cx={styles.main}>
            {formatMessage(rowMessages.rateBuyer)}
          </Button>
        )}
        <IconButton
          aria-label={formatMessage(messages.more)}
          onClick={actions.showMore}
          cx={styles.more}
          testId={`${TEST_ID}.ellipses-button`}
        >
          <Ellipsis />
        </IconButton>
      </Box>
      {user?.userCapabilities?.canAccessPromotionResultOrItemPerformance && (
        <ItemPerformanceRow
          trackShowEvent={actions.trackShow}
          trackClickEvent={actions.trackClick}
          goToItemPerformance={actions.openPerformance}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  image: { width: 72, height: 72 },
  edit: { alignSelf: 'flex-start' },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), padding: spacing(1, 2, 2) },
  main: { flex: 1 },
  more: { width: 40, height: 40, borderRadius: 20, backgroundColor: palette.common.limestone },
}));
