import { useIntl } from 'react-intl';
import type { VehicleDetails } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { HardCodedMetaDataAnalyticsNames as Name } from '../details/analyticsNames';
import { ListingDetailsEntryPoint } from '../details/ListingDetailsEntryPoint';
import { changeVehicle } from './changeVehicle';
import { MileageModal, VINModal } from './TypedDetailModals';
import { isTitleStatus, titleStatusNames } from './titleStatus';
import { ColorModal, TitleSelectModal } from './VehicleChoiceModals';
import { VehicleFeaturesRow } from './VehicleFeaturesRow';
import { VehicleStylesRow } from './VehicleStylesRow';
import { vehicleMessages as messages, vehicleColors } from './vehicle.messages';
import { draftHasYearMakeModel } from './yearMakeModel';

/** Rows for the details of a vehicle. None of them is required. */
export function CarsAndTrucksAttributeEntryPoints() {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  const { hide } = useBottomSheetModal();
  const { vehicleDetails: vehicle } = draft;
  const update = (changes: VehicleDetails) => updateDraft({ vehicleDetails: { ...vehicle, ...changes } });
  const { color, title } = vehicle;

  const pickVehicle = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.YMMSelectionYear, {
      vehicleDetails: vehicle,
      completion: (year?: string, make?: string, model?: string) => {
        const vehicleDetails = changeVehicle(vehicle, year, make, model);
        if (vehicleDetails) updateDraft({ vehicleDetails });
      },
    });

  return (
    <>
      <ListingDetailsEntryPoint
        title={formatMessage(messages.yearMakeModel)}
        analyticsName={Name.YMM}
        value={vehicle.year && [vehicle.year, vehicle.make, vehicle.model].filter(Boolean).join(', ')}
        tapHandler={pickVehicle}
        testID="vehicle-make-model"
      />
      {draftHasYearMakeModel(draft) && <VehicleStylesRow />}
      {draftHasYearMakeModel(draft) && vehicle.trimId && <VehicleFeaturesRow variantId={vehicle.trimId} />}
      <ListingDetailsEntryPoint
        title={formatMessage(messages.mileage)}
        analyticsName={Name.Mileage}
        value={vehicle.mileage}
        sheet={{
          name: 'MileageModal',
          height: 300,
          testID: 'post-flow.2.vehicle-mileage',
          content: () => <MileageModal onClose={hide} />,
          onClear: () => update({ mileage: undefined }),
        }}
        testID="vehicle-mileage"
      />
      <ListingDetailsEntryPoint
        title={formatMessage(messages.color)}
        analyticsName={Name.Color}
        value={color && (vehicleColors[color] ? formatMessage(vehicleColors[color]) : color)}
        sheet={{
          name: 'colorselection',
          height: '91%',
          testID: 'post-flow.2.vehicle-color',
          content: () => <ColorModal onClose={hide} />,
          onClear: () => update({ color: undefined }),
        }}
        testID="vehicle-detail"
      />
      <ListingDetailsEntryPoint
        title={formatMessage(messages.titleStatus)}
        analyticsName={Name.TitleStatus}
        value={isTitleStatus(title) ? formatMessage(titleStatusNames[title]) : undefined}
        sheet={{
          name: 'TitleSelectModalInner',
          height: '60%',
          testID: 'post-flow.2.vehicle-title',
          content: () => <TitleSelectModal onClose={hide} />,
          onClear: () => {
            update({ title: undefined });
            hide();
          },
        }}
        testID="vehicle-title"
      />
      <ListingDetailsEntryPoint
        title={formatMessage(messages.vin)}
        analyticsName={Name.Vin}
        value={vehicle.vehicleVIN}
        sheet={{
          name: 'VINModal',
          height: 360,
          testID: 'post-flow.2.vehicle-vin',
          content: () => <VINModal onClose={hide} />,
          onClear: () => update({ vehicleVIN: undefined }),
        }}
        testID="vehicle-vin"
      />
    </>
  );
}
