import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import {
  selectFeedDebugTileOverlayEnabled,
  selectSearchSessionId,
  selectShouldFetchFeedDebugInformation,
  setFeedDebugTileOverlayEnabled,
  setShouldFetchFeedDebugInformation,
} from '@/state/slices/feedDebug';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { CurrentDataView } from './CurrentDataView';
import type { DebugDataSortType } from './compareAnnotatedData';
import { DebugDataMenuTabs } from './DebugDataMenuTabs';
import { DebugListingDataLoader } from './DebugListingDataLoader';
import { feedDebugMessages as messages } from './feedDebug.messages';
import { ToggleRow } from './ToggleRow';
import { useFeedDebugDataTabs } from './useFeedDebugDataTabs';

/** How the server has ranked the feed under the sheet, and what it consists of. */
export function DevSettingsFeedDebugScreen() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(selectShouldFetchFeedDebugInformation);
  const isOverlayShown = useAppSelector(selectFeedDebugTileOverlayEnabled);
  const searchSessionId = useAppSelector(selectSearchSessionId);
  const tabs = useFeedDebugDataTabs();
  const [tabName, setTabName] = useState('Metadata');
  const [sortOverride, setSortOverride] = useState<DebugDataSortType>();
  const current = tabs.find(({ displayName }) => displayName === tabName) ?? tabs[0];
  const sortType = sortOverride ?? current?.distribution?.sortType;
  return (
    <DevSettingsScreen title={formatMessage(messages.title)}>
      <ScreenContent gutter scrollable>
        <ToggleRow
          label={formatMessage(messages.enableFetchDebugInfo)}
          checked={isFetching}
          onToggle={() => dispatch(setShouldFetchFeedDebugInformation(!isFetching))}
        />
        <ToggleRow
          label={formatMessage(messages.enableTileOverlay)}
          checked={isOverlayShown}
          onToggle={() => dispatch(setFeedDebugTileOverlayEnabled(!isOverlayShown))}
        />
        <DebugDataMenuTabs
          tabs={tabs}
          current={current}
          onChange={({ displayName }) => setTabName(displayName)}
        />
        {current && (
          <>
            <DebugListingDataLoader
              // Listings are loaded anew for another search.
              key={searchSessionId}
              tab={current}
              sortType={sortType}
              onSort={setSortOverride}
            />
            <CurrentDataView tab={current} sortType={sortType} />
          </>
        )}
      </ScreenContent>
    </DevSettingsScreen>
  );
}
