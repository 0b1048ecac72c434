import { useState } from 'react';
import { FlatList } from 'react-native';
import { Divider } from '@/kit/core/Divider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { SearchInput } from '@/kit/features/search/SearchInput';
import { DevSettingsListItem } from '../DevSettingsListItem';
import type { CacheSource } from './useDevSettingsCache';

export function DevSettingsCacheTabPanel({ cache, onPaste, onDelete }: CacheSource) {
  const styles = useStyles();
  const [searchText, setSearchText] = useState('');
  const term = searchText.toLowerCase();
  return (
    <>
      <SearchInput
        id="cache"
        placeholderText="Search cache"
        value={searchText}
        onChange={setSearchText}
        onClear={() => setSearchText('')}
        cx={styles.search}
      />
      <FlatList
        data={cache.filter(({ key }) => key.toLowerCase().includes(term))}
        keyExtractor={({ key }) => key}
        ItemSeparatorComponent={Divider}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <DevSettingsListItem
            label={item.key}
            value={JSON.stringify(item.value, null, 2)}
            onPaste={(text) => onPaste(item, text)}
            onDelete={() => onDelete(item)}
          />
        )}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  search: { margin: spacing(2) },
  list: { paddingHorizontal: spacing(2) },
}));
