import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { ALWAYS_DEFAULT_FILTERS } from '@/domain/filters/appliedFilters';
import { FilterProvider } from '@/domain/filters/FilterProvider';
import { useFilterView } from '@/domain/filters/FilterViewProvider';
import type { Filter } from '@/domain/filters/filter';
import type { LocationPickerProps } from '@/domain/location/picker/LocationPickerModalContent';
import { locationPickerTitles } from '@/domain/location/picker/locationPickerTitles';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { BottomSheet, type BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { readRouteParams } from '@/navigation/readRouteParams';
import { FilterRoute } from '@/navigation/routes/search';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AllFiltersScreen } from './AllFiltersScreen';
import { CloseFiltersContext } from './CloseFiltersContext';
import { FiltersLocationScreen } from './FiltersLocationScreen';
import type { SingleFilterParams } from './filterParams';
import { filterSheetMessages as messages } from './filters.messages';
import { ListingCategorySelectionScreen } from './ListingCategorySelectionScreen';
import { SearchLocationPickerScreen } from './SearchLocationPickerScreen';
import { SingleFilterScreen } from './SingleFilterScreen';

const Stack = createStackNavigator();
const shared = { signedOut: true, options: PushPopStackAnimationOptions } as const;

const screens = renderScreens(Stack, {
  [FilterRoute.AllFilters]: { screen: AllFiltersScreen, ...shared },
  [FilterRoute.LocationPicker]: { screen: SearchLocationPickerScreen, ...shared },
  [FilterRoute.FiltersLocation]: { screen: FiltersLocationScreen, ...shared },
  [FilterRoute.SingleFilter]: { screen: SingleFilterScreen, ...shared },
  [FilterRoute.ListingCategorySelection]: { screen: ListingCategorySelectionScreen, ...shared },
});

type SheetParams = Pick<SingleFilterParams, 'filterId'> & Partial<Pick<LocationPickerProps, 'pickerType'>>;

const NO_FILTERS: readonly Filter[] = [];

/**
 * The sheet above a feed in which people narrow it. Its screens share one choice, which reaches the feed when it is
 * applied and is dropped with the sheet otherwise.
 */
export function FeedFilterNavigator() {
  const { filters = NO_FILTERS } = useFilterView();
  const name = useSheetName(filters);
  const closeScreen = useCloseScreen({ wholeFlow: true });
  const sheet = useRef<BottomSheetHandle>(null);
  const afterwards = useRef<() => void>(undefined);
  const closeFilters = (onClosed?: () => void) => {
    afterwards.current = onClosed;
    sheet.current?.close();
  };
  return (
    <BottomSheet
      ref={sheet}
      portal={false}
      aria-label={name}
      snapPoints={['90%']}
      enableDynamicSizing={false}
      disableHandle
      // Swipes within the sheet belong to its lists and sliders.
      enableContentPanningGesture={false}
      keyboardBehavior="extend"
      onClose={() => closeScreen(afterwards.current)}
    >
      <FilterProvider filters={filters} treatFiltersAsDefaults={ALWAYS_DEFAULT_FILTERS}>
        <CloseFiltersContext value={closeFilters}>
          <Stack.Navigator initialRouteName={FilterRoute.FiltersLocation}>{screens}</Stack.Navigator>
        </CloseFiltersContext>
      </FilterProvider>
    </BottomSheet>
  );
}

/** The sheet is called after the page that it opens with. */
function useSheetName(filters: readonly Filter[]) {
  const { formatMessage } = useIntl();
  const { screen, params } = useRouteParams<{ screen: string; params: object }>();
  const { filterId, pickerType } = readRouteParams(params) as SheetParams;
  if (screen === FilterRoute.LocationPicker && pickerType !== undefined)
    return formatMessage(locationPickerTitles[pickerType]);
  return filters.find(({ id }) => id === filterId)?.title ?? formatMessage(messages.allFilters);
}
