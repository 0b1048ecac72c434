import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useMyListingsFilterDeepLinking } from './data/useMyListingsFilterDeepLinking';
import { MyListingsBody } from './MyListingsBody';
import { LDAdsPostXModal } from './partner-offer/LDAdsPostXModal';

export const TEST_ID = 'MyListingsScreen';

/** The tab in which sellers keep their listings in order, below a header. */
export function MyListingsFrame({ header }: { header: ReactNode }) {
  const { name, params } = useRoute();
  useMyListingsFilterDeepLinking(params);
  useScreenEvents(name);
  useToggleBottomTabBar();
  return (
    <Screen
      name={name}
      edges={['top', 'left', 'right']}
      disableKeyboardAvoidance
      KeyboardAvoidingViewProps={{ style: { overflow: 'hidden' } }}
      testId={TEST_ID}
    >
      {header}
      <MyListingsBody testId={TEST_ID} />
      <LDAdsPostXModal />
    </Screen>
  );
}
