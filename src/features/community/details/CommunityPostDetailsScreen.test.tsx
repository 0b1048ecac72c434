import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { postPrefillDataVar } from '@/data/cache/prefill';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import {
  GetCommunityPostDocument,
  RemoveCommunityPostDocument,
  ReplyToCommunityPostDocument,
} from '@/graphql/generated/community';
import { navigationRef } from '@/navigation/navigationRef';
import { CommunityRoute } from '@/navigation/routes/community';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { setAppState } from '@/platform/device/appStateSource.web';
import { createQuestion, createReply, own } from '../testing/createQuestion';
import { CommunityPostDetailsScreen } from './CommunityPostDetailsScreen';

const user = userEvent.setup();

const open = (options: Parameters<typeof openScreen>[1] = {}) =>
  openScreen(CommunityPostDetailsScreen, {
    route: CommunityRoute.CommunityPostDetails,
    params: { communityPostId: '1' },
    user: { profile: { userId: 7, name: 'Maya' } },
    leadsTo: [LDNavigableRoute.ErrorDialog],
    ...options,
  });

/** On the screen that an error lies over. */
const below = { includeHiddenElements: true };

const field = () => screen.getByTestId('CommunityAddReplyFooter.Input');
const send = () => user.press(screen.getByTestId('CommunityAddReplyFooterSendButton'));

const answerWith = (replies: ReturnType<typeof createReply>[], changes = {}) =>
  server.answer(GetCommunityPostDocument, {
    communityPostDetails: {
      post: createQuestion('1', { replyCount: replies.length, ...changes }),
      replies,
      pageCursor: null,
    },
  });

beforeEach(() => answerWith([createReply('2', '1')]));

test('a reply stands below the others at once, and counts', async () => {
  server.answer(ReplyToCommunityPostDocument, { replyToCommunityPost: { communityPostId: '3' } });
  await open();
  await screen.findByText('Reply 2');
  await user.type(field(), 'Try the diner.');
  await send();
  const replies = await screen.findAllByTestId('CommunityPostReply');
  expect(within(replies.at(-1) ?? screen.root).getByText('Try the diner.')).toBeOnTheScreen();
  expect(
    within(replies.at(-1) ?? screen.root).queryByRole('button', { name: /UpVote/ }),
  ).not.toBeOnTheScreen();
  expect(screen.getByText('2 replies')).toBeOnTheScreen();
  expect(field()).toHaveProp('value', '');
  expect(server.sent('ReplyToCommunityPost')[0]?.variables.input).toEqual({
    parentId: '1',
    description: 'Try the diner.',
  });
});

test('the reply of somebody whose profile isn’t there yet comes from the server', async () => {
  server.answer(ReplyToCommunityPostDocument, () => {
    answerWith([createReply('2', '1'), createReply('3', '1')]);
    return { replyToCommunityPost: { communityPostId: '3' } };
  });
  await open({ user: { profile: null } });
  await screen.findByText('Reply 2');
  await user.type(field(), 'Try the diner.');
  await send();
  expect(await screen.findByText('Reply 3')).toBeOnTheScreen();
});

test('people see that their reply is on its way; what couldn’t be sent stands in the field again', async () => {
  const answer = server.hold('ReplyToCommunityPost');
  await open();
  await screen.findByText('Reply 2');
  await user.type(field(), 'A long answer');
  await send();
  expect(screen.getByTestId('Spinner')).toBeOnTheScreen();
  answer(refusal(500, 'Not now'));
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  expect(field()).toHaveProp('value', 'A long answer');
  expect(screen.getAllByTestId('CommunityPostReply')).toHaveLength(1);
});

test('an answer that was begun is there again after a phone has ended the app, until it is sent', async () => {
  const endApp = () => {
    act(() => setAppState('background'));
    screen.unmount();
    setAppState('active');
  };
  server.answer(ReplyToCommunityPostDocument, { replyToCommunityPost: { communityPostId: '3' } });
  await open();
  await screen.findByText('Reply 2');
  await user.type(field(), 'A long answer');
  endApp();
  await open();
  await screen.findByText('Reply 2');
  expect(field()).toHaveProp('value', 'A long answer');
  await send();
  await waitFor(() => expect(field()).toHaveProp('value', ''));
  endApp();
  await open();
  await screen.findByText('Reply 2');
  expect(field()).toHaveProp('value', '');
});

test('a failed refresh takes neither the question nor a started answer away', async () => {
  await open();
  await screen.findByText('Reply 2');
  await user.type(field(), 'Half an ans');
  server.answer(GetCommunityPostDocument, () => refusal(500, 'Not now'));
  await act(async () => {
    fireEvent(screen.getByTestId('CommunityPostDetailsScreen.List'), 'refresh');
  });
  expect(await screen.findByText(/^\/error-dialog.*Not now/)).toBeOnTheScreen();
  expect(screen.getByText('Reply 2', below)).toBeOnTheScreen();
  expect(screen.getByDisplayValue('Half an ans', below)).toBeOnTheScreen();
});

test('a link to a reply loads the pages up to it', async () => {
  server.answer(GetCommunityPostDocument, ({ pageCursor }) => {
    const page = pageCursor ? Number(pageCursor) : 2;
    return {
      communityPostDetails: {
        post: createQuestion('1', { replyCount: 9 }),
        replies: [createReply(String(page), '1')],
        pageCursor: page < 9 ? String(page + 1) : null,
      },
    };
  });
  await open({ params: { communityPostId: '1', replyId: '5' } });
  expect(await screen.findByText('Reply 5')).toBeOnTheScreen();
});

test('whoever asked can hide a reply, and the count follows', async () => {
  answerWith([createReply('2', '1'), createReply('3', '1')], own);
  server.answer(RemoveCommunityPostDocument, { removeCommunityPost: { success: true } });
  await open();
  const [reply] = await screen.findAllByTestId('CommunityPostReply');
  await routerIsFree();
  await user.press(within(reply ?? screen.root).getByRole('button', { name: 'More actions' }));
  await user.press(await screen.findByRole('button', { name: 'Hide reply' }));
  await waitFor(() => expect(screen.queryByText('Reply 2')).not.toBeOnTheScreen());
  expect(screen.getByText('1 reply')).toBeOnTheScreen();
  expect(server.sent('RemoveCommunityPost')[0]?.variables.input).toEqual({
    parentId: '1',
    communityPostId: '2',
    action: 'HIDE_POST',
  });
});

test('once the only reply is hidden, the question is without replies again', async () => {
  answerWith([createReply('2', '1')], own);
  server.answer(RemoveCommunityPostDocument, { removeCommunityPost: { success: true } });
  await open();
  const reply = await screen.findByTestId('CommunityPostReply');
  await routerIsFree();
  await user.press(within(reply).getByRole('button', { name: 'More actions' }));
  await user.press(await screen.findByRole('button', { name: 'Hide reply' }));
  expect(await screen.findByText('No replies yet')).toBeOnTheScreen();
});

test('a question that is gone leads to the others', async () => {
  server.answer(GetCommunityPostDocument, () => refusal(404));
  await open();
  expect(await screen.findByText('Sorry, this post is no longer available')).toBeOnTheScreen();
  expect(screen.queryByTestId('CommunityAddReplyFooter')).not.toBeOnTheScreen();
});

test('nobody can write before they have signed in', async () => {
  await open({ user: undefined });
  expect(await screen.findByRole('button', { name: 'Sign in to reply' })).toBeOnTheScreen();
});

test('replies that couldn’t be loaded don’t pass for none below a question that a list has lent', async () => {
  postPrefillDataVar(createQuestion('1', { replyCount: 1 }));
  const { GetCommunityPost } = server.handlers;
  server.handlers.GetCommunityPost = () => refusal(500);
  await open();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.getByText('1 reply')).toBeOnTheScreen();
  Object.assign(server.handlers, { GetCommunityPost });
  await user.press(retry);
  expect(await screen.findByText('Reply 2')).toBeOnTheScreen();
});
