import { reduxStorage } from '@/platform/storage/fastStore';
import { discardItem, getItem } from '../storage/jsonStorage';
import { safeJSONParse } from '../storage/safeJSONParse';
import type { WhenStored } from './persistRecord';
import type { RecordMembers } from './recordText';

const MIGRATED_RECORDS_KEY = 'hasMigratedFromAsyncStorage';

const migratedRecords = () => safeJSONParse<string[]>(reduxStorage.getString(MIGRATED_RECORDS_KEY)) ?? [];

/** Moves a record that an older version kept in the asynchronous store, once; the older record wins. */
export function migrateFromAsyncStorage(recordName: string) {
  return async <State>(restored: State | undefined, whenStored: WhenStored): Promise<State | undefined> => {
    if (migratedRecords().includes(recordName)) return restored;

    const members = await getItem<RecordMembers>(recordName);
    whenStored(() => {
      // Several records move at the same start, so the list is read again before it is written.
      reduxStorage.set(MIGRATED_RECORDS_KEY, JSON.stringify([...migratedRecords(), recordName]));
      if (members) discardItem(recordName);
    });
    if (!members) return restored;

    const values = Object.entries(members).map(([member, text]) => {
      const value = safeJSONParse(text);
      return [member, value === undefined ? {} : value];
    });
    return Object.fromEntries(values) as State;
  };
}
