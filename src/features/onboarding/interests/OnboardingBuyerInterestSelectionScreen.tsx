import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { OnboardingSkipButton } from '../OnboardingSkipButton';
import { useOnboardingAnalytics } from '../useOnboardingAnalytics';
import { useOnboardingNavigation } from '../useOnboardingNavigation';
import { useOnboardingStep } from '../useOnboardingStep';
import { InterestPicker } from './InterestPicker';
import { interestMessages as messages } from './interests.messages';
import type { Interest } from './useInterestSelection';

const ROUTE = OnboardingRoute.OnboardingBuyerInterestSelection;
const TEST_ID = 'OnboardingBuyerInterestSelectionScreen';

/** The last of the first steps: what people look for. */
export function OnboardingBuyerInterestSelectionScreen() {
  const { formatMessage } = useIntl();
  const analytics = useOnboardingAnalytics();
  const { completeStep } = useOnboardingNavigation();
  useOnboardingStep(ROUTE);

  function finish(selected?: ReadonlyMap<string, Interest>) {
    analytics.trackSelectedInterests(selected);
    completeStep('buyerInterests');
  }

  return (
    <Screen name={ROUTE}>
      <InterestPicker
        title={formatMessage(messages.onboardingTitle)}
        ScreenHeaderProps={{
          rightAction: (
            <OnboardingSkipButton
              onClick={() => {
                analytics.trackSkipClick();
                finish();
              }}
              testId={`${TEST_ID}.Skip`}
            />
          ),
        }}
        onApplyInterestsClicked={analytics.trackBuyerInterestsNextClick}
        onApplyInterestsSuccess={finish}
        testId={TEST_ID}
      />
    </Screen>
  );
}
