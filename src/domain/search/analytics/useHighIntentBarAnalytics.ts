import { useEffect, useEffectEvent } from 'react';
import { logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useScreen } from '@/kit/native/LDScreenProvider';

/** Popular search, which many people make. */
export interface HighIntentItem {
  id: string;
  actionPath: string;
}

interface HighIntentBar {
  elementName: string;
  items: readonly HighIntentItem[];
}

/** Shortcut row: reports when it shows, and the presses on it. */
export function useHighIntentBarAnalytics({ elementName, items }: HighIntentBar) {
  const { screenName } = useScreen();

  const logItem = ({ id, actionPath }: HighIntentItem, index: number, actionType: AnalyticsActionType) =>
    logEvent(LDSearchEventType.Browse, {
      element_name: elementName,
      element_type: AnalyticsElementType.Tile,
      screen_name: screenName,
      sub_element_name: id,
      action_path: actionPath,
      index,
      action_type: actionType,
    });

  const logShow = useEffectEvent(() => {
    if (items.length === 0) return;
    logEvent(LDSearchEventType.Browse, {
      element_name: elementName,
      element_type: AnalyticsElementType.Banner,
      action_type: AnalyticsActionType.Show,
      screen_name: screenName,
    });
    for (const [index, item] of items.entries()) logItem(item, index, AnalyticsActionType.Show);
  });
  const content = items.map(({ id }) => id).join();
  useEffect(() => logShow(), [content, elementName, screenName]);

  return {
    trackHighIntentItemPressed: (item: HighIntentItem, index: number) =>
      logItem(item, index, AnalyticsActionType.Click),
  };
}
