import { useIntl } from 'react-intl';
import { useRefetchAllFeeds } from '@/domain/feed/useRefetchAllFeeds';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ActivationRoute } from '@/navigation/routes/onboarding';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useOnboardingAnalytics } from '../useOnboardingAnalytics';
import { InterestPicker } from './InterestPicker';
import { interestMessages as messages } from './interests.messages';

const ROUTE = ActivationRoute.UserInterestSelection;
const TEST_ID = 'UserInterestSelectionScreen';

/** Lets people change later what their feed prefers. */
export function UserInterestSelectionScreen() {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const { refetchAllFeeds } = useRefetchAllFeeds();
  const { trackSkipClick, trackBuyerInterestsNextClick } = useOnboardingAnalytics();
  useScreenEvents(ROUTE);

  return (
    <Screen name={ROUTE}>
      <InterestPicker
        title={formatMessage(messages.title)}
        interestFetchPolicy="cache-and-network"
        minimumNumberOfSelections={0}
        ScreenHeaderProps={{
          rightAction: (
            <CloseButton
              onClick={() => {
                trackSkipClick();
                closeScreen();
              }}
              testId={`${TEST_ID}.Close`}
            />
          ),
        }}
        onApplyInterestsClicked={trackBuyerInterestsNextClick}
        onApplyInterestsSuccess={() => {
          refetchAllFeeds();
          closeScreen();
        }}
        testId={TEST_ID}
      />
    </Screen>
  );
}
