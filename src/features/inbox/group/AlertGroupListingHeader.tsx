import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { readInstant } from '@/config/format/readDate';
import { ListingPhotoUtils } from '@/data/transforms/ListingPhotoUtils';
import { useGetListingDetail } from '@/domain/listing/useGetListingDetail';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { ListItem } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import { TestIds } from '../testIds';
import { postedMessage } from './group.messages';

interface AlertGroupListingHeaderProps {
  listingId: string;
  /** Its name as far as the conversations know it. */
  title: string;
}

/** The listing that the conversations below are about. It leads to what its seller can do with it. */
export function AlertGroupListingHeader({ listingId, title }: AlertGroupListingHeaderProps) {
  const { formatMessage, formatDate } = useIntl();
  const hasDashboard = useHasScreen(LDNavigableRoute.SellingItemDashboard);
  const { data, loading } = useGetListingDetail(listingId, true);
  const listing = data?.listing;
  if (!listing && loading) return null;

  const photo = ListingPhotoUtils.lowestResSquareImageVariant(listing?.photos?.[0]);
  const posted = readInstant(listing?.postDate);
  const openDashboard = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.SellingItemDashboard, { listingId });
  return (
    <ListItem onClick={hasDashboard ? openDashboard : undefined} testId={TestIds.GROUP_LISTING_HEADER}>
      <Image src={photo?.url} cx={{ width: 56, height: 56, borderRadius: 4 }} />
      <Box>
        <Text variant="h5">
          {listing ? formatMoney(listing.price, MoneyTrimType.NoDecimalsAndShorten) : title}
        </Text>
        {posted && (
          <Text variant="secondaryBody1">
            {formatMessage(postedMessage, { postDate: formatDate(posted) })}
          </Text>
        )}
      </Box>
    </ListItem>
  );
}
