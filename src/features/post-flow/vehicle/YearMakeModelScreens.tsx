import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import type { VehicleDetails } from '@/domain/selling/draft/ListingDraft';
import { Spinner } from '@/kit/core/Spinner';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useAutosData } from './AutosDataProvider';
import { vehicleMessages as messages, noYearsHelpMessage } from './vehicle.messages';
import { YearMakeModelSelection } from './YearMakeModelSelection';

interface SelectionParams {
  vehicleDetails: VehicleDetails;
  /** Gets what has been chosen when the sheet closes. */
  completion: (year?: string, make?: string, model?: string) => void;
  selectedYear?: string;
  selectedMake?: string;
}

const useSelection = () => {
  const params = useRequiredRouteParams<SelectionParams>('vehicleDetails', 'completion');
  const closeScreen = useCloseScreen({ wholeFlow: true });
  return {
    params,
    finish: (year?: string, make?: string, model?: string) => {
      params?.completion(year, make, model);
      closeScreen();
    },
  };
};

export function YMMSelectionYearScreen() {
  const { formatMessage } = useIntl();
  const { params, finish } = useSelection();
  const { vehicleYears, error, fetchAutosDataIfNeeded } = useAutosData();
  const load = useEffectEvent(() => void fetchAutosDataIfNeeded());
  useEffect(() => load(), []);
  if (!params) return null;
  if (!vehicleYears.length && error) return <LDCommonErrorState error={error} buttonHandler={load} />;
  if (!vehicleYears.length) return <Spinner cx={{ padding: 48 }} />;
  return (
    <YearMakeModelSelection
      attributeName="year"
      title={formatMessage(messages.year)}
      data={vehicleYears}
      chosen={params.vehicleDetails.year}
      empty={{
        title: formatMessage(messages.noYears),
        subtitle: formatMessage(noYearsHelpMessage, { year: new Date().getFullYear() + 1 }),
      }}
      onClose={() => finish(params.vehicleDetails.year)}
      onSelect={(selectedYear) =>
        LDNavigation.navigateToRoute(LDNavigableRoute.YMMSelectionMake, { ...params, selectedYear })
      }
    />
  );
}

export function YMMSelectionMakeScreen() {
  const { formatMessage } = useIntl();
  const { params, finish } = useSelection();
  const { getVehicleMakesForYear } = useAutosData();
  if (!params) return null;
  const { selectedYear, vehicleDetails } = params;
  const chosen = selectedYear === vehicleDetails.year ? vehicleDetails.make : undefined;
  return (
    <YearMakeModelSelection
      attributeName="make"
      title={formatMessage(messages.make)}
      year={selectedYear}
      data={getVehicleMakesForYear(selectedYear)}
      chosen={chosen}
      empty={{ title: formatMessage(messages.noMakes), subtitle: formatMessage(messages.noMakesHelp) }}
      onClose={() => finish(selectedYear, chosen)}
      onSelect={(selectedMake) =>
        LDNavigation.navigateToRoute(LDNavigableRoute.YMMSelectionModel, { ...params, selectedMake })
      }
    />
  );
}

export function YMMSelectionModelScreen() {
  const { formatMessage } = useIntl();
  const { params, finish } = useSelection();
  const { getVehicleModelsForYearAndMake } = useAutosData();
  if (!params) return null;
  const { selectedYear, selectedMake, vehicleDetails } = params;
  const chosen = selectedMake === vehicleDetails.make ? vehicleDetails.model : undefined;
  return (
    <YearMakeModelSelection
      attributeName="model"
      title={formatMessage(messages.model)}
      year={selectedYear}
      make={selectedMake}
      data={getVehicleModelsForYearAndMake(selectedYear, selectedMake)}
      chosen={chosen}
      empty={{ title: formatMessage(messages.noModels), subtitle: formatMessage(messages.noModelsHelp) }}
      onClose={() => finish(selectedYear, selectedMake, chosen)}
      onSelect={(model) => finish(selectedYear, selectedMake, model)}
    />
  );
}
