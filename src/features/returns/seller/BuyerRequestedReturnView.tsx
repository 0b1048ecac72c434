import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDButton } from '@/kit/native/LDButton';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { ReturnView } from '@/navigation/routes/shipping';
import { ListingHeader } from '../ListingHeader';
import { priceString } from '../priceString';
import { MARGIN, SMALL_MARGIN } from '../sizes';
import { BuyersReason } from './BuyersReason';
import { sellerReturnMessages as messages } from './sellerReturn.messages';

/** Requested return: the item, the amount and the buyer's reason. */
export function BuyerRequestedReturnView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { itemTitle, itemImageUrl, itemPrice, sellerPayout, returnAmount } = data.returnData ?? {};
  return (
    <LDStack direction="column" childSeparationStep={MARGIN}>
      <ListingHeader itemTitle={itemTitle} itemImageUrl={itemImageUrl} />
      <LDStack direction="column" childSeparationStep={SMALL_MARGIN}>
        <InfoRow leftText={formatMessage(messages.itemPrice)} rightText={priceString(itemPrice)} />
        <InfoRow leftText={formatMessage(messages.paid)} rightText={priceString(sellerPayout)} />
        <InfoRow bold leftText={formatMessage(messages.refund)} rightText={priceString(returnAmount)} />
      </LDStack>
      <LDSeparator />
      <BuyersReason data={data} />
      {data.returnView === ReturnViewState.SellerViewBuyerRequestedReturn && (
        <LDText textType="tertiaryBody2" color="secondary" textAlign="center">
          {formatMessage(messages.finePrint)}
        </LDText>
      )}
      {data.returnView === ReturnViewState.SellerViewSellerAcceptedReturn && (
        <LDButton
          title={formatMessage(messages.howReturnsWork)}
          buttonType="flat"
          buttonSize="small"
          onClick={() => navigateToHelpArticle(HelpArticleId.ProcessReturn)}
        />
      )}
    </LDStack>
  );
}
