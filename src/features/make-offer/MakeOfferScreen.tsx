import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { CheckoutFlowScreenName } from '@/analytics/payments/checkoutNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useNavigateToInterstitialAd } from '@/domain/ads/interstitial/useNavigateToInterstitialAd';
import { AdPlacementTypes } from '@/domain/ads/modules/adModules';
import { useLeaveOwnItem } from '@/domain/listing/useLeaveOwnItem';
import { offerPriceMessages } from '@/domain/shipping/offerPrice.messages';
import { usePendingOffer } from '@/domain/shipping/usePendingOffer';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { useMoneyInputFormatter } from '@/kit/core/form/useMoneyInputFormatter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { doneBar } from '@/kit/native/doneBar';
import { LDButton } from '@/kit/native/LDButton';
import { LDInput, type LDInputHandle } from '@/kit/native/LDInput';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { OS } from '@/platform/device/os';
import { LowOfferWarning } from './LowOfferWarning';
import { makeOfferMessages as messages } from './makeOffer.messages';
import { OfferedItem } from './OfferedItem';
import { useOfferEvents } from './useOfferEvents';
import { useShipToMe } from './useShipToMe';
import { useSubmitPickupOffer } from './useSubmitPickupOffer';

type Opening = ParamsOf<typeof LDNavigableRoute.MakeOffer>;

/** The field is focused once the screen has slid in, or the keyboard would push it about. */
const FOCUS_AFTER = 350;
const LONGEST_PRICE = 14;

export function MakeOfferScreen() {
  const params = useScreenParams(LDNavigableRoute.MakeOffer, 'listing');
  const isOwnItem = useLeaveOwnItem(params?.listing.ownerId);
  return params && !isOwnItem ? <MakeOffer {...params} /> : null;
}

/** Screen on which a buyer names a price to a seller whom they will meet. */
function MakeOffer(opening: Opening) {
  const { listing } = opening;
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { moneyText, rawMoney, onMoneyChange, onMoneySelectionChange, moneySelection } =
    useMoneyInputFormatter();
  const events = useOfferEvents(opening, rawMoney);
  const { run: submitPickupOffer, loading } = useSubmitPickupOffer(listing);
  const { run: shipToMe, error, clearError } = useShipToMe(opening, rawMoney);
  // Stores take orders instead of offers.
  const canBeShipped = listing.canShipToBuyer && !listing.isMerchantListing;
  const pendingOffer = usePendingOffer(listing.listingId, canBeShipped);
  const startWithPendingOffer = useEffectEvent(() => {
    if (pendingOffer && !moneyText) onMoneyChange(pendingOffer);
  });
  useEffect(() => startWithPendingOffer(), [pendingOffer]);
  useLogOnce(() => events.logUIElementShowEvents(canBeShipped));
  useNavigateToInterstitialAd(AdPlacementTypes.InterstitialMakeOffer, true, LDNavigableRoute.MakeOffer);

  const field = useRef<LDInputHandle>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const submit = () => {
    if (rawMoney === undefined || loading) return;
    field.current?.blur();
    events.logMakeOfferClick();
    events.trackBuyerEngagementMade();
    submitPickupOffer(rawMoney);
  };

  return (
    <LDScreen screenName="MakeOfferScreen" dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(offerPriceMessages.title)}
        rightItems={[getLDNavigationCancelButton(CheckoutFlowScreenName.BuyerMakeOffer)]}
        baseTestID="make-offer-screen"
      />
      <Box cx={styles.content}>
        <OfferedItem listing={listing} pendingOffer={pendingOffer} />
        <Box cx={styles.inset}>
          <LDInput
            ref={field}
            title={formatMessage(offerPriceMessages.offer)}
            text={moneyText}
            textChangeHandler={(text) => {
              clearError();
              onMoneyChange(text);
            }}
            error={error}
            // The caret is set on Android only: elsewhere the field keeps it in its place by itself.
            {...(OS === 'android' && {
              selectionChangeHandler: onMoneySelectionChange,
              selection: moneySelection,
            })}
            onSubmitEditing={submit}
            textAlign="center"
            textType="price"
            keyboardType="decimal-pad"
            keyboardBar={doneBar}
            hint={formatMessage(messages.placeholder)}
            inputCharLimit={LONGEST_PRICE}
            baseTestID="make-offer-screen.price"
          />
        </Box>
        <LowOfferWarning
          lowOfferShowWarning={rawMoney !== undefined && rawMoney < Number(listing.price) / 2}
          lowOfferText={formatMessage(messages.lowOffer)}
        />
      </Box>
      <Box cx={styles.footer}>
        {canBeShipped && (
          <LDButton
            title={formatMessage(messages.shipToMe)}
            buttonType="secondary"
            onClick={() => {
              events.logShipToMeClick();
              shipToMe();
            }}
            disabled={rawMoney === undefined || loading}
            baseTestID="make-offer-screen.ship-to-me"
          />
        )}
        <LDButton
          title={formatMessage(messages.send)}
          onClick={submit}
          disabled={rawMoney === undefined}
          loading={loading}
          isFinal
          baseTestID="make-offer-screen.make-offer"
        />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flex: 1, gap: spacing(2), paddingVertical: spacing(2) },
  inset: { marginHorizontal: spacing(2) },
  footer: { padding: spacing(2), gap: spacing(1) },
}));
