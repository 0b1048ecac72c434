import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { Button } from '@/kit/core/Button';
import { FastList } from '@/kit/core/list/FastList';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { SearchInput } from '@/kit/features/search/SearchInput';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { ExperimentationRoute } from '../routes';
import { ExperimentOverridesRow } from './ExperimentOverridesRow';
import { useExperimentOverridesSelection } from './ExperimentOverridesSelectionContext';
import { ExperimentOverridesSelectionProvider } from './ExperimentOverridesSelectionProvider';

const keepOpen = () => undefined;

/** Puts this device, or who is signed in on it, into a group of any experiment. */
function ExperimentsScreen() {
  useScreenEvents(ExperimentationRoute.DevSettings);
  const [searchText, setSearchText] = useState('');
  const {
    forcedExperiments,
    experiments,
    experimentsLoading,
    numberOfOverrides,
    applyingOverrides,
    commitOverrides,
  } = useExperimentOverridesSelection();
  usePreventRemove(applyingOverrides, keepOpen);

  const term = searchText.toLowerCase();
  const shown = [...forcedExperiments, ...experiments].filter(({ experimentId, layerId }) =>
    [experimentId, layerId].some((text) => text?.toLowerCase().includes(term)),
  );

  return (
    <DevSettingsScreen
      // Keyboard avoidance is done by the sheet around the screen.
      disableKeyboardAvoidance
      title="Experiments"
      testId="DevSettingsExperimentationScreen"
      headerContent={
        <SearchInput
          id="experiments"
          placeholderText="Search experiments"
          value={searchText}
          onChange={setSearchText}
          onClear={() => setSearchText('')}
          testId="DevSettingsExperimentsScreen.SearchInput"
        />
      }
    >
      <ScreenContent>
        <FastList
          data={shown}
          keyExtractor={({ experimentId }) => experimentId}
          renderItem={({ item }) => <ExperimentOverridesRow experiment={item} />}
          showItemSeparator
          hasMoreItems={experimentsLoading}
        />
      </ScreenContent>
      <ScreenFooter gutter>
        <Button
          variant="primary"
          disabled={numberOfOverrides === 0}
          loading={applyingOverrides}
          onClick={commitOverrides}
        >
          {numberOfOverrides > 0 ? `Apply (${numberOfOverrides})` : 'Apply'}
        </Button>
      </ScreenFooter>
    </DevSettingsScreen>
  );
}

export const DevSettingsExperimentsScreen = withProvider(
  ExperimentsScreen,
  ExperimentOverridesSelectionProvider,
);
