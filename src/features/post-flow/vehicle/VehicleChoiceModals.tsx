import { useIntl } from 'react-intl';
import { HardCodedMetaDataAnalyticsNames } from '../details/analyticsNames';
import { DetailsChoices } from '../details/DetailsChoices';
import { TITLE_STATUSES, titleStatusNames } from './titleStatus';
import { useVehicleDetails } from './useVehicleDetails';
import { titleStatusDescriptions, vehicleColors } from './vehicle.messages';

const OTHER = 'other';

export function ColorModal({ onClose }: { onClose: () => void }) {
  const { formatMessage, locale } = useIntl();
  const { vehicle, updateVehicle } = useVehicleDetails();
  const colors = Object.entries(vehicleColors)
    .map(([id, name]) => ({ id, text: formatMessage(name) }))
    .sort((one, two) =>
      one.id === OTHER || two.id === OTHER
        ? Number(one.id === OTHER) - Number(two.id === OTHER)
        : one.text.localeCompare(two.text, locale),
    );
  // One that came with an older listing and that nobody can choose any more.
  const chosen = vehicle.color && (vehicle.color in vehicleColors ? vehicle.color : OTHER);
  return (
    <DetailsChoices
      choices={colors}
      chosen={chosen ? [chosen] : []}
      analyticsName={HardCodedMetaDataAnalyticsNames.Color}
      onPress={({ id }) => {
        updateVehicle({ color: id });
        onClose();
      }}
      testID="post-flow.2.vehicle-color"
    />
  );
}

export function TitleSelectModal({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { vehicle, updateVehicle } = useVehicleDetails();
  return (
    <DetailsChoices
      choices={TITLE_STATUSES.map((id) => ({
        id,
        text: formatMessage(titleStatusNames[id]),
        description: titleStatusDescriptions[id] && formatMessage(titleStatusDescriptions[id]),
      }))}
      chosen={[vehicle.title ?? '']}
      analyticsName={HardCodedMetaDataAnalyticsNames.TitleStatus}
      onPress={({ id }) => {
        updateVehicle({ title: id });
        onClose();
      }}
      testID="post-flow.2.vehicle-title"
    />
  );
}
