import { useIntl } from 'react-intl';
import { PostFlowElement, PostFlowScreenName } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { LDActionClose } from '@/kit/native/icons/LDActionClose';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { usePostFlowCoordination } from '../flow/PostFlowCoordinatorContext';
import { PurchaseOptionsList } from './PurchaseOptionsList';
import { purchaseStepMessages as messages } from './purchase.messages';

const { EditItem4_FinishPPPSubsSeeMore, PostItem4_FinishPPPSubsSeeMore } = PostFlowScreenName;

/** All plans that pay for posts. */
export function PurchasePostModal() {
  const { formatMessage } = useIntl();
  const { flowState } = useListingFlowState();
  const { purchasePostButtonTitle = '', purchasePostPurchasing } = usePurchasePost();
  const { handleFooterButtonClicked } = usePostFlowCoordination();
  const screenName =
    flowState.kind === 'edit' ? EditItem4_FinishPPPSubsSeeMore : PostItem4_FinishPPPSubsSeeMore;
  const { trackPurchasePostButton } = usePurchasePostAnalytics({ screenName });

  const close = () => {
    trackPurchasePostButton(AnalyticsActionType.Click, PostFlowElement.X);
    LDNavigation.goBack();
  };
  const subscribe = () => {
    trackPurchasePostButton(AnalyticsActionType.Click, PostFlowElement.Subscribe);
    handleFooterButtonClicked();
  };
  return (
    <LDScreen screenName={screenName} safeAreaMode="all">
      <LDNavigationBar
        title={formatMessage(messages.subscriptions)}
        leftItems={[
          {
            icon: LDActionClose,
            accessibilityLabel: formatMessage(commonActions.close),
            suffixTestID: '.back',
            pressHandler: close,
          },
        ]}
      />
      <ScreenContent gutter scrollable>
        <PurchaseOptionsList place={{ screenName }} showButtonsRow={false} displayAll displaySubscriptions />
      </ScreenContent>
      <ScreenFooter gutter>
        <LDButton
          title={purchasePostButtonTitle}
          buttonSize="large"
          disabled={!purchasePostButtonTitle || purchasePostPurchasing}
          onClick={subscribe}
        />
      </ScreenFooter>
    </LDScreen>
  );
}
