import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { FeedModule } from '../tiles';

/** Opens all tiles of a module that shows some of them; nothing for a module that is complete. */
export function useOpenModule(module: FeedModule, clickElementName: string, impressionId?: string) {
  const { screenName } = useScreen();
  const actionPath = module.grid?.actionPath;
  if (!actionPath) return undefined;
  return () => {
    LDAnalyticsBrowse.trackModuleClicked({
      moduleId: module.moduleId,
      moduleTitle: module.title ?? '',
      moduleRank: module.rank,
      searchId: module.searchId,
      clickElementName,
      screenName,
      collection: module.collection,
      impressionId,
    });
    LDNavigation.navigateToActionPath(actionPath);
  };
}
