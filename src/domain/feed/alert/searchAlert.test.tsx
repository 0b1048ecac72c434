import { act, screen, userEvent, within } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { FeedQueryDecisionType } from '@/graphql/generated/schema';
import { CreateSearchAlertDocument, DeleteSearchAlertByIdDocument } from '@/graphql/generated/search-alerts';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { FeedProvider } from '../FeedProvider';
import { SearchAlertFeedTile } from './SearchAlertFeedTile';

/** Two controls of one alert, as a feed shows them: one floats, the other stands below the results. */
const Results = () => (
  <FeedProvider params={{ q: 'bkie' }}>
    <SearchAlertFeedTile testId="above" />
    <SearchAlertFeedTile testId="below" />
  </FeedProvider>
);

const buttonIn = (testId: string) => within(screen.getByTestId(testId)).getByRole('button');
const press = (testId: string) => userEvent.press(buttonIn(testId));

test('an alert is for what the results are for, and is removed only once it has an id', async () => {
  server.answer(GetModularFeedDocument, {
    modularFeed: {
      query: {
        decisionType: FeedQueryDecisionType.SuggestedQuery,
        originalQuery: 'bkie',
        suggestedQuery: 'bike',
      },
    },
  });
  let answer = () => {};
  server.answer(
    CreateSearchAlertDocument,
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ createSearchAlert: 'alert-1' });
      }),
  );
  server.answer(DeleteSearchAlertByIdDocument, { deleteSearchAlert: '' });
  await openScreen(Results, { user: {}, leadsTo: [LDNavigableRoute.ErrorDialog] });

  await press('above');
  await press('below');
  expect(screen.queryByText(/^\/error-dialog/)).not.toBeOnTheScreen();
  await act(async () => answer());
  await press('below');

  expect(server.sent('CreateSearchAlert').map(({ variables }) => variables.searchParams)).toEqual([
    [{ key: 'q', value: 'bike' }],
  ]);
  expect(server.sent('DeleteSearchAlertById')[0]?.variables).toMatchObject({ id: 'alert-1' });
});

test('an answer without an id has set no alert, and people are told', async () => {
  server.answer(GetModularFeedDocument, { modularFeed: { query: { originalQuery: 'bike' } } });
  server.answer(CreateSearchAlertDocument, { createSearchAlert: null });
  await openScreen(Results, { user: {}, leadsTo: [LDNavigableRoute.ErrorDialog] });

  await press('above');
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Search alert (set|removed)/)).not.toBeOnTheScreen();
});
