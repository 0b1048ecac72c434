import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PromotedIcons } from '@/kit/features/promotion/PromotedIcons';
import { PromoteItemButton } from '@/kit/features/promotion/PromoteItemButton';
import { PromotedProductsRoute } from '@/navigation/routes/selling';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { promotedCtaMessages as messages } from './promotedCta.messages';

const SHEET_HEIGHT = 410;

interface ListingDetailPromotedCtaProps {
  /** True beside the price, false over the corner of the photos. */
  isInline?: boolean;
}

/** Marks an item whose seller pays for showing it, and explains that. */
export function ListingDetailPromotedCta({ isInline = false }: ListingDetailPromotedCtaProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const { navigateToMyListings } = useMyListingsNavigation();
  const { logPromotedShow, logPromotedClick } = useItemDetailAnalytics();
  useLogOnce(logPromotedShow);
  const explain = () => {
    logPromotedClick();
    navigation.navigate(PromotedProductsRoute.PromotedPopUp, {
      height: SHEET_HEIGHT,
      title: formatMessage(messages.title),
      description: formatMessage(messages.description),
      ctaText: formatMessage(messages.sellingButton),
      iconVariant: PromotedIcons.ArrowIcon,
      navigationHandler: () => navigateToMyListings(),
    });
  };
  return (
    <PromoteItemButton
      iconVariant={PromotedIcons.ArrowIcon}
      size="small"
      onClick={explain}
      cx={isInline ? styles.inline : styles.onPhotos}
      testId="promoted-listing-detail-cta"
    >
      {formatMessage(messages.button)}
    </PromoteItemButton>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  inline: { borderWidth: 0 },
  onPhotos: {
    position: 'absolute',
    right: spacing(2),
    bottom: spacing(2),
    backgroundColor: palette.background.default,
  },
}));
