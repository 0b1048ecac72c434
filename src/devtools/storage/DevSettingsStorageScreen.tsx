import { useState } from 'react';
import { SectionList } from 'react-native';
import { Divider } from '@/kit/core/Divider';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useOnFocus } from '@/navigation/useOnFocus';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { StorageListItem } from './StorageListItem';
import { StorageSectionHeader } from './StorageSectionHeader';
import { type BrowsedStore, browsedStores, type StorageEntry } from './stores';

interface StorageSection {
  key: string;
  store: BrowsedStore;
  data: StorageEntry[];
}

async function readSections(): Promise<StorageSection[]> {
  const sections = await Promise.all(
    browsedStores.map(async (store) => ({
      key: store.provider,
      store,
      data: (await store.read()).sort((a, b) => a.key.localeCompare(b.key)),
    })),
  );
  return sections.filter(({ data }) => data.length > 0);
}

/** What the app keeps on the phone, store by store. */
export function DevSettingsStorageScreen() {
  const styles = useStyles();
  const [sections, setSections] = useState<StorageSection[]>([]);

  const reload = () => {
    readSections().then(setSections, () => undefined);
  };
  useOnFocus(reload);

  const clear = (store: BrowsedStore) => {
    store.clear().then(reload, reload);
  };
  const edit = ({ showsEdits }: BrowsedStore, action: Promise<void>) => {
    const finish = () => showsEdits && reload();
    action.then(finish, finish);
  };

  return (
    <DevSettingsScreen title="Storage">
      <ScreenContent>
        <SectionList
          sections={sections}
          keyExtractor={({ key }) => key}
          contentContainerStyle={styles.list}
          ItemSeparatorComponent={Divider}
          renderSectionHeader={({ section: { store } }) => (
            <StorageSectionHeader title={store.title} onDeleteAll={() => clear(store)} />
          )}
          renderItem={({ item, section: { store } }) => (
            <StorageListItem
              entry={item}
              onPaste={(text) => edit(store, store.write(item.key, text))}
              onDelete={() => edit(store, store.remove(item.key))}
            />
          )}
        />
      </ScreenContent>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ list: { paddingHorizontal: spacing(2) } }));
