import { useIsFocused } from '@react-navigation/native';
import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { useUnifiedHomeScreenContext } from '@/domain/search/UnifiedHomeScreenContext';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { useAppLaunchTasks } from '../launch/useAppLaunchTasks';
import { useUnifiedHomeScreenJobsFeedDeepLink } from '../useUnifiedHomeScreenJobsFeedDeepLink';
import { ForYouHeader } from './ForYouHeader';
import { ItemHomeFeedProvider } from './ItemHomeFeedProvider';
import { LegacyItemHomeFeedGrid } from './LegacyItemHomeFeedGrid';

/**
 * What is for sale, as one of the tabs below the bar of the home feeds. No tab shows it while the landing page does; it
 * is kept for a home that begins with the tabs.
 */
export function EmbeddedHomeFeedScreen() {
  const { forSaleFeedProviderRef } = useUnifiedHomeScreenContext();
  const isFocused = useIsFocused();
  useUnifiedHomeScreenJobsFeedDeepLink();
  useAppLaunchTasks();
  useScreenEvents(LDSearchScreenName.Browse);
  return (
    <Screen name={LDSearchScreenName.Browse} edges={['left', 'right']} disableKeyboardAvoidance>
      <ItemHomeFeedProvider ref={forSaleFeedProviderRef}>
        <ScrollAwayContainer variant="subheader" visible={isFocused}>
          <ScrollAwayElement>
            <ForYouHeader testId="EmbeddedHomeFeedScreen" />
          </ScrollAwayElement>
        </ScrollAwayContainer>
        <LegacyItemHomeFeedGrid />
      </ItemHomeFeedProvider>
    </Screen>
  );
}
