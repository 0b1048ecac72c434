import { useIntl } from 'react-intl';
import { Keyboard } from 'react-native';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { errorTextForShippingOfferPrice } from '@/domain/shipping/offerPrice';
import { offerPriceMessages as messages } from '@/domain/shipping/offerPrice.messages';
import { useGetShippingPostingInfo } from '@/domain/shipping/useGetShippingPostingInfo';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { useUpdateShippingOfferPriceMutation } from '@/graphql/generated/shipping-changes';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useMoneyInputFormatter } from '@/kit/core/form/useMoneyInputFormatter';
import { LDInput } from '@/kit/native/LDInput';
import { LDKeyboardAvoidingButton } from '@/kit/native/LDKeyboardAvoidingButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDSpacerFlex } from '@/kit/native/LDSpacer';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { OfferPriceParams } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';

export function EditOfferPriceScreen() {
  const params = useScreenParams(LDNavigableRoute.EditOfferPrice, 'transactionId', 'onOfferPriceUpdated');
  return params && <EditedPrice {...params} />;
}

/** Where a buyer changes an offer before it is sent. */
function EditedPrice({ listing, offerPrice, transactionId, onOfferPriceUpdated }: OfferPriceParams) {
  const { formatMessage } = useIntl();
  const { data } = useGetShippingPostingInfo();
  const { moneyText, rawMoney, onMoneyChange } = useMoneyInputFormatter(
    formatMoney(offerPrice, MoneyTrimType.TwoDecimals),
  );
  const error = errorTextForShippingOfferPrice(rawMoney, data?.fetchShippingPostingInfo, true);
  const [updatePrice] = useUpdateShippingOfferPriceMutation();
  const closeScreen = useCloseScreen();

  const { run: onSavePressed, loading } = useAction(async () => {
    if (error || rawMoney === undefined) return;
    Keyboard.dismiss();
    const answer = await updatePrice({ variables: { offerPrice: rawMoney, transactionId } });
    onOfferPriceUpdated(answer.data.updateShippingTransactionOfferPrice);
    closeScreen();
  });

  return (
    <LDScreen screenName="EditOfferPriceScreen" dismissKeyboardOnTap disableKeyboardAvoidance>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton()]}
        baseTestID="edit-offer-price-screen"
      />
      <LDMargin direction="column" marginStep={4}>
        <LDStack direction="column" childSeparationStep={6}>
          <LDInput
            title={formatMessage(messages.offer)}
            text={moneyText}
            textChangeHandler={onMoneyChange}
            error={error}
            hint="0"
            textType="price"
            textAlign="center"
            keyboardType="decimal-pad"
            onSubmitEditing={onSavePressed}
            baseTestID="edit-offer-price-screen.price"
          />
          <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={4}>
            <LDRemoteImage
              source={{ uri: listing.photos?.[0]?.detailSquare?.url }}
              height={60}
              aspectRatio={1}
              borderRadius={4}
              resizeMode="cover"
            />
            <LDText>{listing.title}</LDText>
          </LDStack>
        </LDStack>
      </LDMargin>
      <LDSpacerFlex />
      <LDKeyboardAvoidingButton
        title={formatMessage(commonActions.save)}
        onClick={onSavePressed}
        disabled={loading}
        loading={loading}
        baseTestID="edit-offer-price-screen.save"
      />
    </LDScreen>
  );
}
