import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import type { VehicleDetails } from '@/domain/selling/draft/ListingDraft';
import { LDScreen } from '@/frame/LDScreen';
import { useStackHeaderConfiguration } from '@/frame/stack-header/useStackHeaderConfiguration';
import { useBackWithinSheet } from '@/frame/useBackWithinSheet';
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
  /** Called with what has been chosen when the sheet closes. */
  completion: (year?: string, make?: string, model?: string) => void;
  selectedYear?: string;
  selectedMake?: string;
}

type Chosen = Pick<VehicleDetails, 'year' | 'make' | 'model'>;

/** What is chosen when a step opens. Who closes the sheet there keeps it. */
function chosenBefore(step: keyof Chosen, params: SelectionParams): Chosen {
  const { vehicleDetails, selectedYear: year, selectedMake: make } = params;
  if (step === 'year') return { year: vehicleDetails.year };
  if (step === 'make') return { year, make: year === vehicleDetails.year ? vehicleDetails.make : undefined };
  return { year, make, model: make === vehicleDetails.make ? vehicleDetails.model : undefined };
}

const screenNameOf = (step: keyof Chosen) => `ymm-selection-${step}`;

/** What the steps stand in. The sheet itself makes room for the keyboard. */
const StepScreen = ({ step, children }: PropsWithChildren<{ step: keyof Chosen }>) => (
  <LDScreen screenName={screenNameOf(step)} safeAreaMode="bottom" disableKeyboardAvoidance>
    {children}
  </LDScreen>
);

function useSelection(step: keyof Chosen) {
  const { formatMessage } = useIntl();
  const params = useRequiredRouteParams<SelectionParams>('vehicleDetails', 'completion');
  const closeScreen = useCloseScreen({ wholeFlow: true });
  useBackWithinSheet();
  const [picked, pick] = useState<string>();
  const before = params ? chosenBefore(step, params) : {};
  // Choices stay for people who come back from a later step.
  const chosen = picked === undefined ? before : { ...before, [step]: picked };
  const title = formatMessage(messages[step]);
  useStackHeaderConfiguration({
    title,
    analyticsScreenName: screenNameOf(step),
    leftNavigationBarItems: step === 'year' ? [] : undefined,
    allowModalDismissal: true,
    onModalDismissal: () => params?.completion(chosen.year, chosen.make, chosen.model),
  });
  return {
    params,
    title,
    chosen,
    pick,
    finish: (model: string) => {
      params?.completion(chosen.year, chosen.make, model);
      closeScreen();
    },
  };
}

export function YMMSelectionYearScreen() {
  const { formatMessage } = useIntl();
  const { params, title, chosen, pick } = useSelection('year');
  const { vehicleYears, error, fetchAutosDataIfNeeded } = useAutosData();
  const load = useEffectEvent(() => void fetchAutosDataIfNeeded());
  useEffect(() => load(), []);
  if (!params) return null;
  if (!vehicleYears.length)
    return (
      <StepScreen step="year">
        {error ? <LDCommonErrorState error={error} buttonHandler={load} /> : <Spinner cx={{ padding: 48 }} />}
      </StepScreen>
    );
  return (
    <StepScreen step="year">
      <YearMakeModelSelection
        attributeName="year"
        title={title}
        data={vehicleYears}
        chosen={chosen}
        empty={{
          title: formatMessage(messages.noYears),
          subtitle: formatMessage(noYearsHelpMessage, { year: new Date().getFullYear() + 1 }),
        }}
        onSelect={(selectedYear) => {
          pick(selectedYear);
          LDNavigation.navigateToRoute(LDNavigableRoute.YMMSelectionMake, { ...params, selectedYear });
        }}
      />
    </StepScreen>
  );
}

export function YMMSelectionMakeScreen() {
  const { formatMessage } = useIntl();
  const { params, title, chosen, pick } = useSelection('make');
  const { getVehicleMakesForYear } = useAutosData();
  if (!params) return null;
  const { selectedYear } = params;
  return (
    <StepScreen step="make">
      <YearMakeModelSelection
        attributeName="make"
        title={title}
        data={getVehicleMakesForYear(selectedYear)}
        chosen={chosen}
        empty={{ title: formatMessage(messages.noMakes), subtitle: formatMessage(messages.noMakesHelp) }}
        onSelect={(selectedMake) => {
          pick(selectedMake);
          LDNavigation.navigateToRoute(LDNavigableRoute.YMMSelectionModel, { ...params, selectedMake });
        }}
      />
    </StepScreen>
  );
}

export function YMMSelectionModelScreen() {
  const { formatMessage } = useIntl();
  const { params, title, chosen, finish } = useSelection('model');
  const { getVehicleModelsForYearAndMake } = useAutosData();
  if (!params) return null;
  const { selectedYear, selectedMake } = params;
  return (
    <StepScreen step="model">
      <YearMakeModelSelection
        attributeName="model"
        title={title}
        data={getVehicleModelsForYearAndMake(selectedYear, selectedMake)}
        chosen={chosen}
        empty={{ title: formatMessage(messages.noModels), subtitle: formatMessage(messages.noModelsHelp) }}
        onSelect={finish}
      />
    </StepScreen>
  );
}
