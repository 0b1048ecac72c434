import { useSyncExternalStore } from 'react';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { FastList } from '@/kit/core/list/FastList';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { store } from '@/state/store';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { ReduxRoute } from '../routes';
import { StoreListItem } from './StoreListItem';

/** What the store holds now, slice by slice. */
export function DevSettingsReduxScreen() {
  useScreenEvents(ReduxRoute.DevSettingsRedux);
  const state = useSyncExternalStore(store.subscribe, store.getState);
  const slices = Object.entries(state)
    .map(([title, data]) => ({ title, data }))
    .sort((a, b) => a.title.localeCompare(b.title));
  return (
    <DevSettingsScreen title="Redux" testId="DevSettingsApolloCacheScreen">
      <ScreenContent>
        <FastList
          data={slices}
          keyExtractor={({ title }) => title}
          renderItem={({ item }) => <StoreListItem {...item} />}
          contentContainerStyle={{ paddingHorizontal: 16 }}
        />
      </ScreenContent>
    </DevSettingsScreen>
  );
}
