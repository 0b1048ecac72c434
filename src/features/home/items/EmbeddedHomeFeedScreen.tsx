import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { useUnifiedHomeScreenContext } from '@/domain/search/UnifiedHomeScreenContext';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useAppLaunchTasks } from '../launch/useAppLaunchTasks';
import { useUnifiedHomeScreenJobsFeedDeepLink } from '../useUnifiedHomeScreenJobsFeedDeepLink';
import { EmbeddedHomeFeedHeaders } from './EmbeddedHomeFeedHeaders';
import { ItemHomeFeedProvider } from './ItemHomeFeedProvider';
import { LegacyItemHomeFeedGrid } from './LegacyItemHomeFeedGrid';

/**
 * What is for sale, as one of the tabs below the bar of the home feeds. No tab shows it while the landing page does; it
 * is kept for a home that begins with the tabs.
 */
export function EmbeddedHomeFeedScreen() {
  const { forSaleFeedProviderRef } = useUnifiedHomeScreenContext();
  useUnifiedHomeScreenJobsFeedDeepLink();
  useAppLaunchTasks();
  useScreenEvents(LDSearchScreenName.Browse);
  return (
    <Screen name={LDSearchScreenName.Browse} edges={['left', 'right']} disableKeyboardAvoidance>
      <ItemHomeFeedProvider ref={forSaleFeedProviderRef}>
        <EmbeddedHomeFeedHeaders testId="EmbeddedHomeFeedScreen" />
        <LegacyItemHomeFeedGrid />
      </ItemHomeFeedProvider>
    </Screen>
  );
}
