import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { PlansErrorState } from '@/domain/promotions/PlansErrorState';
import { messages, screenNames } from '@/domain/promotions/promotions.messages';
import { TestIds } from '@/domain/promotions/testIds';
import { Button } from '@/kit/core/Button';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PromoteCardList } from '../PromoteCardList';
import { SubscriptionFeatureList } from '../plans/SubscriptionFeatureList';
import { sellFasterMessages } from '../sell-faster/sellFaster.messages';
import { useBuyPromo } from '../sell-faster/useBuyPromo';
import { useListingToPromote } from '../sell-faster/useListingToPromote';
import type { PromoteListingParams } from '../useVantaroScreen';
import { PromoteFrame } from './PromoteFrame';

const NAME = PromotionScreenName.SellFaster;
const TEST_ID = TestIds.DAILY_SCREEN;
const { Click, Show } = AnalyticsActionType;
const { Back, Cancel, HowDoesItWork, Next, Promote1Day, Promote3Day, Vantaro } = PromotionScreenElement;

/** Promotes a listing for one day or for three. */
export function DailySellFasterScreen() {
  const { formatMessage } = useIntl();
  const params = useRouteParams<PromoteListingParams>();
  const { listing, loading, error, refetch } = useListingToPromote(params);
  const logClick = (element: PromotionScreenElement) =>
    LDAnalyticsPromotions.logPromoteButtonEvent(Click, element, NAME, '');
  return (
    <PromoteFrame
      name={NAME}
      title={formatMessage(screenNames.promoteDaily)}
      listing={listing}
      onBack={() => logClick(Back)}
      onClose={() => logClick(Cancel)}
      testId={TEST_ID}
    >
      {listing && <Content {...params} listing={listing} />}
      {loading && <Spinner size={SPINNER_SIZE_LARGE} />}
      {!loading && !listing && <PlansErrorState error={error} refetch={refetch} testId={TEST_ID} />}
    </PromoteFrame>
  );
}

type ContentProps = PromoteListingParams & Required<Pick<PromoteListingParams, 'listing'>>;

function Content({ listing, originScreen = '', fetchUponSuccess }: ContentProps) {
  const { formatMessage } = useIntl();
  const buyPromo = useBuyPromo(listing, { originScreen, fetchUponSuccess });
  const findPromo = (wanted: string) =>
    listing.itemActions?.promos?.find(({ promoType }) => promoType === wanted);
  const oneDay = findPromo('seller_ad_1d');
  const threeDays = findPromo('seller_ad_3d');
  const [promo, setPromo] = useState(threeDays ?? oneDay);

  const log = (actionType: AnalyticsActionType, element: PromotionScreenElement) =>
    LDAnalyticsPromotions.logPromoteButtonEvent(actionType, element, NAME, originScreen);
  useLogOnce(() => {
    for (const element of [Next, Cancel, Vantaro, Promote3Day, Promote1Day, HowDoesItWork]) {
      log(Show, element);
    }
  });
  useLogOnce(() => {
    if (promo?.promoType === 'seller_ad_3d') return log(Click, Promote3Day);
    log(Click, Promote1Day);
    log(Show, Next);
  }, promo?.promoType);

  const buy = () => {
    log(Show, Next);
    return promo && buyPromo(promo);
  };

  return (
    <>
      <PromoteCardList
        selection={promo}
        onClick={setPromo}
        optionsList={[threeDays, oneDay].flatMap((value) =>
          value ? [{ title: value.title ?? '', value, plainPrice: value.subtitleToDisplay }] : [],
        )}
        testId={`${TEST_ID}Options`}
      />
      <SubscriptionFeatureList activeLen={promo === oneDay ? 1 : 2} />
      <Button variant="primary" disabled={!promo} onClick={buy} testId={TestIds.DAILY_SCREEN_PROMOTE_CTA}>
        {formatMessage(sellFasterMessages.next)}
      </Button>
      <Text variant="tertiaryBody2" color="secondary" align="center">
        {formatMessage(messages.disclaimer)}
      </Text>
    </>
  );
}
