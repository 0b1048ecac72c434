import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Tab, TabList, TabPanel, TabPanels, Tabs } from '@/kit/core/tabs/Tabs';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DevSettingsCacheTabPanel } from './DevSettingsCacheTabPanel';
import { useDevSettingsCache } from './useDevSettingsCache';

/** What the GraphQL client remembers, entry by entry. */
export function DevSettingsApolloCacheScreen() {
  const styles = useStyles();
  const { queries, references } = useDevSettingsCache();
  return (
    <DevSettingsScreen
      title="Apollo Cache"
      // Keyboard avoidance is done by the sheet around the screen.
      disableKeyboardAvoidance
      testId="DevSettingsApolloCacheScreen"
    >
      <ScreenContent>
        <Tabs id="apollo" cx={styles.fill}>
          <TabList cx={styles.tabs}>
            <Tab label="Root Query" />
            <Tab label="References" />
          </TabList>
          <TabPanels cx={styles.fill}>
            {/* Each has a search of its own. */}
            <TabPanel key="queries" cx={styles.fill}>
              <DevSettingsCacheTabPanel {...queries} />
            </TabPanel>
            <TabPanel key="references" cx={styles.fill}>
              <DevSettingsCacheTabPanel {...references} />
            </TabPanel>
          </TabPanels>
        </Tabs>
      </ScreenContent>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  fill: { flex: 1 },
  tabs: { marginHorizontal: spacing(2) },
}));
