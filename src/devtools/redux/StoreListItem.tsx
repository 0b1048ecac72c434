import { DevSettingsListItem } from '../DevSettingsListItem';
import { JsonText } from '../JsonText';

export const StoreListItem = ({ title, data }: { title: string; data: unknown }) => (
  <DevSettingsListItem label={title} value={JSON.stringify(data, null, 2)}>
    <JsonText data={data} />
  </DevSettingsListItem>
);
