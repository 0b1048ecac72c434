import { act, screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { CreateCommunityPostDocument } from '@/graphql/generated/community';
import { GetLinkPreviewsDocument } from '@/graphql/generated/link-previews';
import { LDNavigation } from '@/navigation/LDNavigation';
import { CommunityRoute } from '@/navigation/routes/community';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { setAppState } from '@/platform/device/appStateSource.web';
import { CreateCommunityPostScreen } from './CreateCommunityPostScreen';

const user = userEvent.setup();

const open = (params: object = {}) =>
  openScreen(CreateCommunityPostScreen, {
    route: CommunityRoute.CreateCommunityPost,
    params,
    leadsTo: [CommunityRoute.MyCommunityPosts, LDNavigableRoute.ErrorDialog],
    user: {},
  });

/** On the screen that an error lies over. */
const below = { includeHiddenElements: true };

const title = () => screen.getByTestId('CreateCommunityPostScreen.Title');
const ask = () => user.press(screen.getByRole('button', { name: 'Get advice' }));

beforeEach(() =>
  server.answer(CreateCommunityPostDocument, { createCommunityPost: { communityPostId: '9' } }),
);

test('a question goes out trimmed, once, and leads to the own ones', async () => {
  await open();
  expect(screen.getByRole('button', { name: 'Get advice' })).toBeDisabled();
  await user.type(title(), '  Who fixes bikes?  ');
  await ask();
  expect(await screen.findByText(/^MyCommunityPostsScreen/)).toBeOnTheScreen();
  expect(server.sent('CreateCommunityPost').map(({ variables }) => variables.input)).toEqual([
    { title: 'Who fixes bikes?' },
  ]);
});

test('a word or two aren’t a question, until somebody goes on writing', async () => {
  await open();
  await user.type(title(), 'Bikes?');
  await ask();
  expect(screen.getByText(/^Please add a few more details/)).toBeOnTheScreen();
  expect(server.sent('CreateCommunityPost')).toEqual([]);
  await user.type(title(), ' Where');
  expect(screen.queryByText(/^Please add a few more details/)).not.toBeOnTheScreen();
});

test('a refused question stays as it was written', async () => {
  server.answer(CreateCommunityPostDocument, () => refusal(500, 'Not now'));
  await open();
  await user.type(title(), 'Who fixes bikes?');
  await ask();
  expect(await screen.findByText(/^\/error-dialog.*Not now/)).toBeOnTheScreen();
  expect(screen.getByDisplayValue('Who fixes bikes?', below)).toBeOnTheScreen();
});

test('a question is there again after a restart, until it is posted or given up', async () => {
  await open();
  await user.type(title(), 'Who fixes bikes?');
  act(() => setAppState('background'));
  screen.unmount();
  setAppState('active');
  await open({ prefillLinkPreview: 'https://lindora.test/item/detail/bike-1/' });
  expect(title()).toHaveProp('value', '');
  await open();
  expect(title()).toHaveProp('value', 'Who fixes bikes?');
  await ask();
  expect(await screen.findByText(/^MyCommunityPostsScreen/)).toBeOnTheScreen();
  await open();
  expect(title()).toHaveProp('value', '');

  await user.type(title(), 'Who mends shoes?');
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
  await open();
  expect(title()).toHaveProp('value', '');
});

test('a question about a listing shows it, and leads back there', async () => {
  const address = 'https://lindora.test/item/detail/bike-1/';
  server.answer(GetLinkPreviewsDocument, { linkPreviews: [{ title: '$420', description: 'Road bike' }] });
  await open({ prefillLinkPreview: address });
  expect(await screen.findByText('Road bike')).toBeOnTheScreen();
  expect(server.sent('GetLinkPreviews')[0]?.variables).toEqual({ text: address });
  await user.type(title(), 'Is this a fair price?');
  await ask();
  expect(await screen.findByText('Question posted')).toBeOnTheScreen();
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
});
