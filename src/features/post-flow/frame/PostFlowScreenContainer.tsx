import type { ReactNode } from 'react';
import { LDAnalyticsNavigation, LDNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { LDBackground } from '@/kit/native/LDBackground';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDScrollView, type LDScrollViewProps } from '@/kit/native/LDScrollView';
import { LDNavigation } from '@/navigation/LDNavigation';
import { usePostFlowCoordination } from '../flow/PostFlowCoordinatorContext';
import { useAnalyticsStep } from '../flow/useAnalyticsStep';

/** Margins of a step, in base margins like all below. */
export const BASE_SCREEN_MARGINS = { marginStep: 4, marginTopStep: 8, marginBottomStep: 8 };

/** Margin of the frame, which a row that reaches the screen's edges has to leave. */
export const POSTFLOW_HORIZONTAL_MARGIN_STEP = 4;

interface PostFlowScreenContainerProps
  extends Pick<LDScrollViewProps, 'keyboardDismissMode' | 'keyboardShouldPersistTaps' | 'scrollViewRef'> {
  marginTopStep?: number;
  baseTestID?: string;
  children?: ReactNode;
}

/** Frame of every step of posting. The phone's back key leads through the steps as the header does. */
export function PostFlowScreenContainer({
  marginTopStep = BASE_SCREEN_MARGINS.marginTopStep,
  baseTestID = 'ld.scroll',
  children,
  ...scrolling
}: PostFlowScreenContainerProps) {
  const { isViewingFirstScreen, isViewingLastScreen, exitPostFlow } = usePostFlowCoordination();
  const step = useAnalyticsStep();

  useAndroidBackButton(() => {
    LDAnalyticsNavigation.trackNavigationButtonClick({
      screenName: LDPostFlowAnalyticsController.screenNameForStep(step),
      elementName: LDNavigatorElementType.SystemBack,
    });
    if (isViewingFirstScreen || isViewingLastScreen) {
      exitPostFlow();
    } else {
      LDPostFlowAnalyticsController.trackClickEvent(step, AnalyticsElementType.Button, PostFlowElement.Back);
      LDNavigation.goBack();
    }
    return true;
  });

  return (
    <LDFlex direction="column" grow={1}>
      <LDBackground />
      <LDScrollView {...scrolling} testID={baseTestID}>
        <LDMargin {...BASE_SCREEN_MARGINS} marginTopStep={marginTopStep} direction="column">
          {children}
        </LDMargin>
      </LDScrollView>
    </LDFlex>
  );
}
