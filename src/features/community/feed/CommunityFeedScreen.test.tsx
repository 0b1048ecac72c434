import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { useBlockUser } from '@/domain/people/useBlockUser';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { BlockUserDocument } from '@/graphql/generated/blocking';
import {
  GetCommunityFeedDocument,
  RemoveCommunityPostDocument,
  ReportCommunityPostDocument,
  SaveCommunityPostDocument,
  VoteOnCommunityPostDocument,
} from '@/graphql/generated/community';
import { BlockUserSource } from '@/graphql/generated/schema';
import { Button } from '@/kit/core/Button';
import { navigationRef } from '@/navigation/navigationRef';
import { CommunityRoute } from '@/navigation/routes/community';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { createQuestion, feedOf, own } from '../testing/createQuestion';
import { CommunityFeedScreen } from './CommunityFeedScreen';

const user = userEvent.setup();

const open = (options: Parameters<typeof openScreen>[1] = {}) =>
  openScreen(CommunityFeedScreen, {
    route: CommunityRoute.CommunityFeed,
    leadsTo: [CommunityRoute.CommunityPostDetails, LDNavigableRoute.AuthStack],
    user: {},
    ...options,
  });

const card = (place = 0) => within(screen.getAllByTestId('CommunityPostCard').at(place) ?? screen.root);

const choose = async (choice: string) => {
  await routerIsFree();
  await user.press(card().getByRole('button', { name: 'More actions' }));
  await user.press(await screen.findByRole('button', { name: choice }));
  await routerIsFree();
};

beforeEach(() => server.answer(GetCommunityFeedDocument, feedOf(createQuestion('1'), createQuestion('2'))));

// The first test, as the welcome is shown once in a run.
test('the welcome stays until it is closed, also when people come back from another screen', async () => {
  await open();
  const welcome = 'Welcome to your Lindora Community';
  await user.press(card().getByRole('button', { name: 'Add a reply' }));
  await screen.findByText(/^CommunityPostDetailsScreen/);
  act(() => navigationRef.goBack());
  expect(await screen.findByText(welcome)).toBeOnTheScreen();
  await user.press(screen.getByTestId('CommunityWelcomeBanner.Close'));
  expect(screen.queryByText(welcome)).not.toBeOnTheScreen();
});

test('a vote shows at once, and goes when the server refuses it', async () => {
  server.answer(GetCommunityFeedDocument, feedOf(createQuestion('1', { upVoteCount: 4, hasSaved: true })));
  let answer = (_: ReturnType<typeof refusal>) => {};
  server.answer(VoteOnCommunityPostDocument, () => new Promise((resolve) => (answer = resolve)));
  await open();
  await user.press(card().getByRole('button', { name: 'Add UpVote, 4' }));
  expect(within(card().getByRole('button', { name: 'Remove UpVote, 5' })).getByText('5')).toBeOnTheScreen();
  expect(server.sent('VoteOnCommunityPost')[0]?.variables.input).toMatchObject({
    communityPostId: '1',
    action: 'ADD_UP_VOTE',
  });
  answer(refusal(500, 'Votes are closed'));
  await waitFor(() =>
    expect(within(card().getByRole('button', { name: 'Add UpVote, 4' })).getByText('4')).toBeOnTheScreen(),
  );
});

test('a vote that was taken back stays so, also when the vote itself is answered last', async () => {
  server.answer(GetCommunityFeedDocument, feedOf(createQuestion('1', { upVoteCount: 4 })));
  const answers: (() => void)[] = [];
  server.answer(
    VoteOnCommunityPostDocument,
    () => new Promise((resolve) => answers.push(() => resolve({ voteOnCommunityPost: { success: true } }))),
  );
  await open();
  await user.press(card().getByRole('button', { name: 'Add UpVote, 4' }));
  await user.press(card().getByRole('button', { name: 'Remove UpVote, 5' }));
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => answers[1]?.());
  await act(async () => answers[0]?.());
  expect(card().getByRole('button', { name: 'Add UpVote, 4' })).toBeOnTheScreen();
});

test('a vote counts when the server has taken it, but not that it was taken back', async () => {
  server.answer(GetCommunityFeedDocument, feedOf(createQuestion('1', { upVoteCount: 4 })));
  const answer = server.hold('VoteOnCommunityPost');
  await open();
  await user.press(card().getByRole('button', { name: 'Add UpVote, 4' }));
  await user.press(card().getByRole('button', { name: 'Remove UpVote, 5' }));
  const voteOnCommunityPost = { __typename: 'SuccessResponse', success: true };
  await act(async () => answer({ data: { voteOnCommunityPost } }));
  answer(refusal(500));
  expect(await card().findByRole('button', { name: 'Remove UpVote, 5' })).toBeOnTheScreen();
});

test('votes also show on the questions of later pages', async () => {
  server.answer(GetCommunityFeedDocument, ({ input }) => {
    const { modularFeed } = feedOf(createQuestion(input.pageCursor ? '2' : '1'));
    return { modularFeed: { ...modularFeed, pageCursor: input.pageCursor ? null : '1' } };
  });
  server.answer(VoteOnCommunityPostDocument, { voteOnCommunityPost: { success: true } });
  await open();
  screen.getByTestId('CommunityFeedScreen.Content').props.onEndReached?.();
  await screen.findByText('Question 2');
  await user.press(card(1).getByRole('button', { name: 'Add UpVote' }));
  expect(await card(1).findByRole('button', { name: 'Remove UpVote, 1' })).toBeOnTheScreen();
});

test('a saved question is confirmed once the server has it, and a refused one isn’t', async () => {
  server.answer(SaveCommunityPostDocument, { saveCommunityPost: { success: true } });
  await open();
  const bookmark = (place: number) => card(place).getByRole('button', { name: 'Save community post' });
  await user.press(bookmark(0));
  expect(await screen.findByText('Post saved')).toBeOnTheScreen();
  expect(bookmark(0)).toBeSelected();
  expect(server.sent('SaveCommunityPost')[0]?.variables.input).toMatchObject({ source: 'COMMUNITY_FEED' });

  server.answer(SaveCommunityPostDocument, { saveCommunityPost: { success: false } });
  await user.press(bookmark(1));
  await waitFor(() => expect(bookmark(1)).not.toBeSelected());
});

test('whoever isn’t signed in is asked to, and no vote is sent', async () => {
  await open({ user: undefined });
  await user.press(card().getByRole('button', { name: 'Add UpVote' }));
  expect(await screen.findByText(/^AuthStack|^\/auth/)).toBeOnTheScreen();
  expect(server.sent('VoteOnCommunityPost')).toEqual([]);
});

test('an own question can be deleted, and is gone without another request', async () => {
  server.answer(GetCommunityFeedDocument, feedOf(createQuestion('1', own), createQuestion('2')));
  server.answer(RemoveCommunityPostDocument, { removeCommunityPost: { success: true } });
  await open();
  expect(card().getByText('Maya (You)')).toBeOnTheScreen();
  expect(card().queryByRole('button', { name: 'Save community post' })).not.toBeOnTheScreen();
  await choose('Delete post');
  await waitFor(() => expect(screen.queryByText('Question 1')).not.toBeOnTheScreen());
  expect(screen.getByText('Question 2')).toBeOnTheScreen();
  expect(server.sent('GetCommunityFeed')).toHaveLength(1);
});

test('the question of somebody else can be reported, not deleted', async () => {
  server.answer(ReportCommunityPostDocument, { reportCommunityPost: { success: true } });
  await open();
  await choose('Report post');
  expect(await screen.findByText('You filed a report')).toBeOnTheScreen();
});

test('“Add a reply” opens the question ready to write', async () => {
  await open();
  await user.press(card().getByRole('button', { name: 'Add a reply' }));
  const opened = await screen.findByText(/^CommunityPostDetailsScreen/);
  expect(opened).toHaveTextContent(/"communityPostId":"1".*"autofocusCommentInput":true/);
});

const BLOCK = 'Block';

/** People are blocked on their profile, which lies over the feed. */
function FeedWithBlockButton() {
  const { blockUser } = useBlockUser({ userId: '5', source: BlockUserSource.ReportFlow });
  return (
    <>
      <CommunityFeedScreen />
      <Button onClick={blockUser}>{BLOCK}</Button>
    </>
  );
}

test('the questions of somebody who has just been blocked leave at once', async () => {
  server.answer(BlockUserDocument, () => {
    server.answer(GetCommunityFeedDocument, feedOf(createQuestion('2')));
    return { blockUser: true };
  });
  await openScreen(FeedWithBlockButton, { route: CommunityRoute.CommunityFeed, user: {} });
  expect(await screen.findAllByTestId('CommunityPostCard')).toHaveLength(2);
  await user.press(screen.getByRole('button', { name: BLOCK }));
  await waitFor(() => expect(screen.getAllByTestId('CommunityPostCard')).toHaveLength(1));
});
