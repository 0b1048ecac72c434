import { act, screen, userEvent } from '@testing-library/react-native';
import * as events from '@/analytics/logEvent';
import { forceExperiments } from '@/config/experiments/experimentClient';
import {
  SearchBarHeaderProvider,
  usePublishSearchBarProps,
  useSearchBarProps,
} from '@/domain/search/SearchBarHeaderProvider';
import { openScreen } from '@/domain/testing/openScreen';
import { CoreRoute } from '@/navigation/routes/core';
import { HomeTabSearchButton } from './HomeTabSearchButton';

const search = jest.fn();

function Header() {
  const { placeholder, onSearchPress = () => {} } = useSearchBarProps();
  return <HomeTabSearchButton placeholder={placeholder} onSearchPress={onSearchPress} suffix="near you" />;
}

function Tab() {
  usePublishSearchBarProps({ placeholder: 'Search bikes', onSearchPress: search });
  return null;
}

const Publishing = () => (
  <SearchBarHeaderProvider>
    <Header />
    <Tab />
  </SearchBarHeaderProvider>
);

const WithCamera = () => <HomeTabSearchButton canShowImageSearchEntryPoint onSearchPress={search} />;

it('searches as the open tab wants it', async () => {
  await openScreen(Publishing, {});
  await userEvent.press(screen.getByRole('button', { name: 'Search bikes near you' }));
  expect(search).toHaveBeenCalledTimes(1);
});

it('has a camera beside the field, and points that out', async () => {
  jest.useFakeTimers();
  const log = jest.spyOn(events, 'logEvent');
  forceExperiments({
    explore_shopping_comp_image_upload: { 'Image Search': true, 'Highlight Image Search on Home': true },
  });
  await openScreen(WithCamera, { route: CoreRoute.HomeTabNavigator });
  expect(screen.getByRole('button', { name: 'Search Lindora' })).toBeOnTheScreen();
  expect(screen.getByTestId('HomeTabSearchButtonImageSearchButton')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(log).toHaveBeenCalledWith(
    'image_search_ui_event',
    expect.objectContaining({ element_name: 'ImageSearchOverlay', screen_name: CoreRoute.HomeTabNavigator }),
  );
});
