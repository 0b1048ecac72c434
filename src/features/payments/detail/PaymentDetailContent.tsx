import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType, toCents } from '@/config/format/money';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDAvatar } from '@/kit/native/LDAvatar';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { openLink } from '@/navigation/openLink';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ProfileRoute } from '@/navigation/routes/people';
import type { ParamsOf } from '@/navigation/routes/route';
import { Urls } from '@/navigation/url/Urls';
import { LinkedRow } from './LinkedRow';
import { paymentDetailMessages as messages } from './paymentDetail.messages';
import { TransactionId } from './TransactionId';
import { type PaymentDetail, usePaymentDetailEvents } from './usePaymentDetailEvents';

interface PaymentDetailContentProps {
  params: ParamsOf<typeof LDNavigableRoute.PaymentDetail>;
  payment: PaymentDetail;
}

const PICTURE = 64;

export function PaymentDetailContent({ params, payment }: PaymentDetailContentProps) {
  const { formatMessage } = useIntl();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const events = usePaymentDetailEvents(params, payment);
  const { listing, shippingInfo, paymentInfo, viewInfo } = payment;
  const { buyerId, trackingUrl } = shippingInfo ?? {};
  const listingId = listing?.listingId;
  const { itemPrice, fees, payoutAmount } = paymentInfo ?? {};
  // What is missing in the sum has gone back to the buyer.
  const paidBack = toCents(Number(itemPrice) - Number(fees) - Number(payoutAmount)) / 100;

  return (
    <LDScrollView>
      <LDMargin marginStep={4}>
        <LDText textType="headline3">{viewInfo?.statusTitle}</LDText>
      </LDMargin>
      {listingId && (
        <LinkedRow
          picture={
            <LDRemoteImage
              source={{ uri: listing.photos?.[0]?.squareSmall?.url }}
              width={PICTURE}
              height={PICTURE}
              borderRadius={4}
              resizeMode="cover"
            />
          }
          title={listing.title}
          onClick={() => navigateToItemDetail({ listingId })}
          testID="payment-detail-screen.item"
        />
      )}
      {Boolean(buyerId) && (
        <LinkedRow
          picture={<LDAvatar size={PICTURE} source={{ uri: shippingInfo?.buyerImageUrl }} />}
          title={shippingInfo?.buyerName}
          subtitle={formatMessage(messages.buyer)}
          onClick={() =>
            LDNavigation.navigateToRoute(ProfileRoute.PublicProfile, { userId: String(buyerId) })
          }
          testID="payment-detail-screen.buyer"
        />
      )}
      <LDMargin direction="column" marginStep={4}>
        <LDStack direction="column" childSeparationStep={4}>
          <LDSeparator />
          <Amount label={formatMessage(messages.itemPrice)} value={itemPrice} />
          <Amount label={formatMessage(messages.fees)} value={fees} isDeducted />
          {paidBack > 0 && <Amount label={formatMessage(messages.paidBack)} value={paidBack} isDeducted />}
          <Amount label={formatMessage(messages.payout)} value={payoutAmount} isTotal />
          <LDSeparator />
          <TransactionId uuid={paymentInfo?.uuid ?? ''} events={events} />
          <LDStack direction="row" wrap="wrap" childSeparationStep={1}>
            <LDText>{formatMessage(messages.paidFaster)}</LDText>
            <LDText color="link" onPress={() => navigateToHelpArticle(HelpArticleId.FastDeposit)}>
              {formatMessage(commonActions.learnMore)}
            </LDText>
          </LDStack>
          {trackingUrl && (
            <LDButton
              buttonType="secondary"
              title={formatMessage(messages.trackPackage)}
              onClick={() => openLink(trackingUrl)}
            />
          )}
          <LDButton
            buttonType="secondary"
            title={formatMessage(messages.viewReceipt)}
            onClick={() =>
              LDNavigation.navigateToActionPath(`${Urls.receiptByPaymentId(params.paymentId)}?flavour=app`)
            }
          />
        </LDStack>
      </LDMargin>
    </LDScrollView>
  );
}

interface AmountProps {
  label: string;
  value: string | number | null | undefined;
  isDeducted?: boolean;
  isTotal?: boolean;
}

function Amount({ label, value, isDeducted = false, isTotal = false }: AmountProps) {
  const amount = formatMoney(value, MoneyTrimType.TwoDecimals);
  const textType = isTotal ? 'primaryBody1' : 'primaryBody2';
  return (
    <LDStack direction="row" axisDistribution="space-between" childSeparationStep={4}>
      <LDText textType={textType}>{label}</LDText>
      <LDText textType={textType}>{isDeducted && amount ? `- ${amount}` : amount}</LDText>
    </LDStack>
  );
}
