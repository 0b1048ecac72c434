import { useIntl } from 'react-intl';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { LocalBusinessOutlined } from '@/kit/core/icons/LocalBusinessOutlined';
import { PromotedRocketSolid } from '@/kit/core/icons/PromotedRocketSolid';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MyListingsRoute } from '@/navigation/routes/selling';
import type { MyListing } from '../data/MyListingsDataContext';
import { promotionMessages as messages } from './promotion.messages';
import { useVantaroMyListingsBanner } from './useVantaroMyListingsBanner';

export const MY_LISTINGS_BANNER_HEIGHT = 48;

const variants = {
  Vantaro: { title: messages.vantaro, Icon: PromotedRocketSolid },
  HVS: { title: messages.hvs, Icon: LocalBusinessOutlined },
};

interface MyListingsBannerProps {
  listing: MyListing;
  variant: keyof typeof variants;
  testId?: string;
}

/** Offers to promote a listing. */
export function MyListingsBanner({ listing, variant, testId }: MyListingsBannerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { isNewVantaroLandingPage } = useVantaroMyListingsBanner({});
  const { navigateToSellMoreSellFaster, navigateToSellFasterSubscription } = useNavigateToSellFaster();
  const { title, Icon } = variants[variant];
  const open = () => {
    if (isNewVantaroLandingPage) navigateToSellMoreSellFaster(listing);
    else navigateToSellFasterSubscription({ listing, originScreen: MyListingsRoute.MyListings });
  };
  return (
    <ButtonBase onClick={open} cx={styles.root} testId={testId}>
      <Icon color="primary" />
      <Text variant="secondaryBody1" cx={styles.title}>
        {formatMessage(title)}
      </Text>
      <ChevronRightOutlined />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: MY_LISTINGS_BANNER_HEIGHT,
    paddingHorizontal: spacing(2),
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  title: { flex: 1 },
}));
