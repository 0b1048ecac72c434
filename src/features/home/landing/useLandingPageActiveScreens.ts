import { type HomeTabScreenEntry, useHomeTabScreens } from '@/domain/search/verticals/useHomeTabScreens';
import { useHomeTabScreenTabs } from '@/domain/search/verticals/useHomeTabScreenTabs';

/** The verticals that the person is offered, in the person's order, with how they look. */
export function useLandingPageActiveScreens(): HomeTabScreenEntry[] {
  const screens = useHomeTabScreens();
  return useHomeTabScreenTabs().flatMap((tab) => screens.find(({ name }) => name === tab.name) ?? []);
}
