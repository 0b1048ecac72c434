import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep3 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep3';
import { PostFlowScreenName, PostFlowStepThreeElement } from '@/analytics/post-flow/postFlowNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { messages } from '@/domain/promotions/promotions.messages';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { LDSellFasterArrowLarge } from '@/kit/native/icons/LDSellFasterArrowLarge';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';

export function PostFlowPriceSellFasterButton({ listing }: { listing: SellingListingFragment }) {
  const { formatMessage } = useIntl();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  useLogOnce(() => LDPostFlowAnalyticsStep3.trackShowEvent(PostFlowStepThreeElement.SellFaster));

  const open = () => {
    LDPostFlowAnalyticsStep3.trackClickEvent(PostFlowStepThreeElement.SellFaster);
    navigateToSellFaster({ listing, originScreen: PostFlowScreenName.EditItem3_Price });
  };

  return (
    <LDStack direction="column" childSeparationStep={4}>
      <LDSeparator />
      <LDStack direction="row" childSeparationStep={4} crossAxisDistribution="center">
        <LDFlex grow={1} basis={0}>
          <LDText>{formatMessage(messages.twiceAsLikelyToSell)}</LDText>
        </LDFlex>
        <LDFlex grow={1} basis={0} direction="column">
          <LDButton
            title={formatMessage(messages.sell2xFaster)}
            icon={LDSellFasterArrowLarge}
            buttonType="secondary"
            buttonSize="small"
            onClick={open}
            baseTestID="post-flow.3.sell-faster-button"
          />
        </LDFlex>
      </LDStack>
    </LDStack>
  );
}
