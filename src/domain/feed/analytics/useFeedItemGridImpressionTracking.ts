import { useState } from 'react';
import { getImpressionIdFromModule } from '@/analytics/getImpressionIdFromModule';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { useScreen } from '@/kit/native/LDScreenProvider';
import type { FeedGridItem } from '../grid/tileGridItem';
import type { FeedModule } from '../tiles';

interface Row {
  cells: readonly { item: FeedGridItem }[];
}

/** Modules: tiles name theirs too, but would report it without its title. */
function getModule(item: FeedGridItem['item']): FeedModule | undefined {
  if ('module' in item) return item.module;
  return 'tiles' in item ? item : undefined;
}

/** Reports each module once, when its title comes into view. */
export function useFeedItemGridImpressionTracking() {
  const { screenName } = useScreen();
  const [reported] = useState(() => new Set<string>());

  return {
    onVisibilityChangeModuleImpressionHandler: (isVisible: boolean, { cells }: Row) => {
      if (!isVisible) return;
      for (const { item } of cells) {
        const module = getModule(item.item);
        if (!module || reported.has(module.moduleId)) continue;
        reported.add(module.moduleId);
        LDAnalyticsBrowse.trackModuleViewed({
          screenName,
          moduleId: module.moduleId,
          moduleTitle: module.title ?? '',
          moduleRank: module.rank,
          searchId: module.searchId,
          moduleType: module.moduleType,
          collection: module.collection,
          impressionId: getImpressionIdFromModule(module),
        });
      }
    },
  };
}
