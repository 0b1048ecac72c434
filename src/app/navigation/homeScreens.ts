import { LandingPageScreen } from '@/features/home/landing/LandingPageScreen';
import type { ScreenTable } from '@/frame/screenTable';
import { BrowseActionPath, BrowseRoute } from '@/navigation/routes/search';

/** The screens of the Home tab. Its bar stays in sight below them, and a press on it leads back to the first. */
export const homeScreens: ScreenTable = {
  [BrowseRoute.LandingPage]: {
    screen: LandingPageScreen,
    address: { path: '', alias: [BrowseActionPath.Items], query: ['vertical', 'QUERY_SOURCE'] },
  },
};
