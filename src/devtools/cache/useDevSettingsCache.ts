import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { Alert } from '@/platform/screen/alert';

export interface CacheEntry {
  key: string;
  value: unknown;
}

export interface CacheSource {
  cache: readonly CacheEntry[];
  onPaste: (entry: CacheEntry, text: string) => void;
  onDelete: (entry: CacheEntry) => void;
}

const ROOT = 'ROOT_QUERY';

const entriesOf = (record: object = {}): CacheEntry[] =>
  Object.entries(record)
    .filter(([key]) => key !== '__typename')
    .map(([key, value]) => ({ key, value }));

/** What the GraphQL client remembers: answers to queries, and the objects that these refer to. */
export function useDevSettingsCache(): { queries: CacheSource; references: CacheSource } {
  const { cache } = useApolloClient();
  const read = () => cache.extract() as Record<string, object>;
  const [{ [ROOT]: root, ...objects }, setContent] = useState(read);

  const change = (write: () => void) => {
    write();
    setContent(read());
  };

  const paste = (text: string, write: (value: unknown) => void) => {
    try {
      const value: unknown = JSON.parse(text);
      change(() => write(value));
    } catch {
      Alert.alert("This can't be pasted", 'The clipboard holds no JSON.');
    }
  };

  return {
    queries: {
      cache: entriesOf(root),
      onPaste: ({ key }, text) =>
        paste(text, (value) => cache.modify({ id: ROOT, fields: { [key]: () => value } })),
      // The key includes the field's arguments: other entries of the same field stay.
      onDelete: ({ key }) => change(() => cache.evict({ id: ROOT, fieldName: key })),
    },
    references: {
      cache: entriesOf(objects),
      onPaste: ({ key }, text) =>
        paste(text, (value) =>
          cache.modify({
            id: key,
            fields: (current, { storeFieldName }) =>
              Object.entries(Object(value)).find(([name]) => name === storeFieldName)?.[1] ?? current,
          }),
        ),
      onDelete: ({ key }) => change(() => cache.evict({ id: key })),
    },
  };
}
