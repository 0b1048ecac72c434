import { useIntl } from 'react-intl';
import { formatMoney } from '@/config/format/money';
import type { ListingView } from '@/data/transforms/transformListingDetail';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { askingPriceMessage, pendingOfferMessage } from './makeOffer.messages';

interface OfferedItemProps {
  listing: ListingView;
  /** Price that the buyer has offered already. */
  pendingOffer?: string;
}

/** Item that the offer is for. */
export function OfferedItem({ listing, pendingOffer }: OfferedItemProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [cover] = listing.photos ?? [];
  return (
    <Box cx={styles.root}>
      <Image src={cover?.detailSquare?.url ?? cover?.detailFull?.url} cx={styles.photo} />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" numberOfLines={2}>
          {listing.title}
        </Text>
        <Text variant="secondaryBody2" color="secondary">
          {formatMessage(askingPriceMessage, { price: listing.formattedPrice ?? '' })}
        </Text>
        {pendingOffer && (
          <Text variant="secondaryBody2">
            {formatMessage(pendingOfferMessage, { price: formatMoney(pendingOffer) })}
          </Text>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), marginHorizontal: spacing(2) },
  photo: { width: 60, height: 60, borderRadius: shape.borderRadiusSmall },
  texts: { flex: 1, gap: spacing(0.5) },
}));
