import { useIntl } from 'react-intl';
import { PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { PlansErrorState } from '@/domain/promotions/PlansErrorState';
import { screenNames } from '@/domain/promotions/promotions.messages';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDSelectableContextProvider } from '@/kit/native/row/LDSelectableContextProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SellFasterScreenContent, SUBSCRIPTION } from './SellFasterScreenContent';
import { sellFasterMessages as messages } from './sellFaster.messages';
import { useBuyPromo } from './useBuyPromo';
import { type SellFasterParams, useListingToPromote } from './useListingToPromote';
import { useSubscriptionPlace } from './useSubscriptionPlace';

const NAME = PromotionScreenName.SellFaster;

/** Screen on which a seller promotes one of their listings. */
export function SellFasterScreen() {
  const { formatMessage } = useIntl();
  const params = useRouteParams<SellFasterParams>();
  const { listing, loading, error, refetch } = useListingToPromote(params);
  const hasFailed = Boolean(error) && !listing && !loading;
  useScreenEvents(NAME);
  useCloseWhen(!loading && !listing && !error, { wholeFlow: true });

  return (
    <Screen name={NAME}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(screenNames.promote)}
        rightAction={
          <BackButton
            align="close"
            aria-label={formatMessage(messages.close)}
            onClick={() => LDNavigation.popRootNavigator()}
          />
        }
        testId="SellFasterScreenNav"
      />
      {listing && (
        <LDSelectableContextProvider initialSelections={[SUBSCRIPTION]}>
          <Offers {...params} listing={listing} />
        </LDSelectableContextProvider>
      )}
      {hasFailed && <PlansErrorState error={error} refetch={refetch} testId={NAME} />}
      {!listing && !hasFailed && <Spinner size={SPINNER_SIZE_LARGE} cx={{ flex: 1 }} />}
    </Screen>
  );
}

interface OffersProps extends SellFasterParams {
  listing: SellingListingFragment;
}

function Offers({ listing, originScreen = '', fetchUponSuccess }: OffersProps) {
  const buy = useBuyPromo(listing, { originScreen, fetchUponSuccess });
  const promoteWithSubscription = useSubscriptionPlace(listing, { originScreen, fetchUponSuccess });

  return (
    <SellFasterScreenContent
      listing={listing}
      originScreen={originScreen}
      inventoryPromoHandler={promoteWithSubscription}
      purchasePromo={buy}
      purchaseSubscription={() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.SellFasterSubscription, {
          listing,
          originScreen: NAME,
          fetchUponSuccess,
        })
      }
    />
  );
}
