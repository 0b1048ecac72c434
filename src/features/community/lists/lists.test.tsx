import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetMyAnswersNeededDocument, GetMySavedCommunityPostsDocument } from '@/graphql/generated/community';
import { CommunityRoute } from '@/navigation/routes/community';
import { appendAddressedPost } from '@/state/slices/community';
import { store } from '@/state/store';
import { createQuestion, feedOf } from '../testing/createQuestion';
import { MyAnswersNeededScreen } from './MyAnswersNeededScreen';
import { SavedCommunityPostsScreen } from './SavedCommunityPostsScreen';

const user = userEvent.setup();

test('a question leaves the open ones once somebody has answered it, and the last one makes room to ask', async () => {
  server.answer(GetMyAnswersNeededDocument, feedOf(createQuestion('1'), createQuestion('2')));
  await openScreen(MyAnswersNeededScreen, {
    route: CommunityRoute.MyAnswersNeeded,
    leadsTo: [CommunityRoute.CommunityPostDetails, CommunityRoute.CreateCommunityPost],
    user: {},
  });
  expect(await screen.findByText('Why answer questions?')).toBeOnTheScreen();
  act(() => void store.dispatch(appendAddressedPost({ communityPostId: '1' })));
  await waitFor(() => expect(screen.queryByText('Question 1')).not.toBeOnTheScreen());
  expect(screen.getByText('Question 2')).toBeOnTheScreen();

  act(() => void store.dispatch(appendAddressedPost({ communityPostId: '2' })));
  expect(await screen.findByText('Be a local hero!')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Post a question' }));
  expect(await screen.findByText(/^CreateCommunityPostScreen/)).toBeOnTheScreen();
});

test('who has saved nothing reads what saving is for', async () => {
  server.answer(GetMySavedCommunityPostsDocument, feedOf());
  await openScreen(SavedCommunityPostsScreen, { route: CommunityRoute.SavedPosts, user: {} });
  expect(await screen.findByText('No saved posts')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Post a question' })).not.toBeOnTheScreen();
});
