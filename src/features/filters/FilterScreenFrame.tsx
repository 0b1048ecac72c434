import type { ReactNode } from 'react';
import { getFilterScreenName } from '@/domain/filters/analytics/getFilterScreenName';
import { LDScreen } from '@/frame/LDScreen';
import type { FeedParams } from './filterParams';

interface FilterScreenFrameProps {
  route: string;
  params: FeedParams;
  testID: string;
  children: ReactNode;
}

/** What the screens of the sheet stand in. The sheet itself makes room for the keyboard. */
export const FilterScreenFrame = ({ route, params, testID, children }: FilterScreenFrameProps) => (
  <LDScreen
    screenName={getFilterScreenName(route, params)}
    safeAreaMode="bottom"
    disableKeyboardAvoidance
    testID={testID}
  >
    {children}
  </LDScreen>
);
