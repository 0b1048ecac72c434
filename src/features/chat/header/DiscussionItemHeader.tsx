import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ListingPhotoUtils } from '@/data/transforms/ListingPhotoUtils';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MessagesRoute } from '@/navigation/routes/messages';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { headerMessages } from './header.messages';
import { useChatAnalytics } from './useChatAnalytics';

/** The item that the conversation is about: its photo with the price, which leads to its page. */
export function DiscussionItemHeader() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { listing, seller } = useDiscussionData();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const { logShowItemDetail, logClickItemDetail } = useChatAnalytics();
  useLogOnce(logShowItemDetail, listing?.id);

  if (!listing) return null;
  const { isSold, formattedPrice, photos, title } = listing;
  const label = isSold ? formatMessage(headerMessages.listingSold) : formattedPrice;
  const photo = photos?.[0] && ListingPhotoUtils.lowestResSquareImageVariant(photos[0]);

  function openItem() {
    logClickItemDetail();
    navigateToItemDetail({ listingId: listing?.id ?? '', originScreenName: MessagesRoute.Discussion });
  }

  return (
    <ButtonBase
      testId="DiscussionItemHeader.ImageButton"
      aria-label={formatMessage(headerMessages.openItem)}
      onClick={openItem}
      cx={styles.root}
    >
      <Image src={photo?.url} alt={title ?? undefined} ratio={1} cx={styles.photo} />
      {label && !seller?.isBhph && (
        <Box cx={styles.band}>
          <Text
            variant="tertiaryBody2"
            align="center"
            noWrap
            maxFontSizeMultiplier={BAR_TEXT_GROWTH}
            cx={styles.label}
          >
            {label}
          </Text>
        </Box>
      )}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  root: { width: 60, borderRadius: shape.borderRadius, overflow: 'hidden' },
  photo: { width: '100%' },
  band: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    backgroundColor: `${palette.common.alwaysDark}b3`,
  },
  label: { color: palette.common.alwaysLight, lineHeight: 14 },
}));
