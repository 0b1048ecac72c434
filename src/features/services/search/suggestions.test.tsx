import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { experimentClient } from '@/config/experiments/experimentClient';
import { SearchQueryProvider, useProvideSearchQuery } from '@/domain/search/SearchQueryProvider';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetServicesAutocompleteSuggestionsDocument } from '@/graphql/generated/services';
import { navigationRef } from '@/navigation/navigationRef';
import { ServicesRoute } from '@/navigation/routes/services';
import { ServicesSearchSuggestionScreen } from './ServicesSearchSuggestionScreen';

function Field() {
  const { query, setQuery, submit } = useProvideSearchQuery();
  return <TextInput aria-label="Search" value={query} onChangeText={setQuery} onSubmitEditing={submit} />;
}

const open = () =>
  openScreen(() => (
    <SearchQueryProvider>
      <Field />
      <ServicesSearchSuggestionScreen />
    </SearchQueryProvider>
  ));

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);

const press = async (name: string) => userEvent.setup().press(await screen.findByRole('button', { name }));

it('completes what is typed, asks once for it, and remembers what was searched for', async () => {
  const navigate: jest.SpyInstance = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  const { getExperiment } = experimentClient;
  jest.spyOn(experimentClient, 'getExperiment').mockImplementation((name) => {
    const experiment = getExperiment(name);
    return name === 'gext-services-autocomplete' ? { ...experiment, get: () => true as never } : experiment;
  });
  server.answer(GetServicesAutocompleteSuggestionsDocument, {
    servicesAutocompleteSuggestions: {
      suggestions: [{ type: 'autocomplete', label: 'Painting', actionPath: 'services/search?q=Painting' }],
    },
  });
  await open();
  for (const text of ['p', 'pa', 'pai', 'pain']) type(text);
  await press('Painting');
  expect(server.sent('GetServicesAutocompleteSuggestions').map(({ variables }) => variables.input)).toEqual([
    { params: expect.arrayContaining([{ key: 'prefix', value: 'pain' }]) },
  ]);
  const opened = () => navigate.mock.lastCall?.[1].params;
  expect(opened()).toMatchObject({
    screen: ServicesRoute.ServicesSearchFeed,
    params: { q: 'Painting', userSearchId: expect.any(String) },
  });

  await press('See all services results for pain');
  expect(opened()).toMatchObject({ params: { q: 'pain' } });

  type('');
  expect(await screen.findByRole('button', { name: 'pain' })).toBeOnTheScreen();
  // People who hear the screen have an action of the row for this.
  fireEvent.press(screen.getByLabelText('Remove pain', { includeHiddenElements: true }));
  expect(screen.queryByRole('button', { name: 'pain' })).not.toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Painting' })).toBeOnTheScreen();
});
