import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { BlockUserDocument } from '@/graphql/generated/blocking';
import { BusinessAccountRoute } from '@/navigation/routes/account';
import { CoreRoute } from '@/navigation/routes/core';
import { MessagesRoute } from '@/navigation/routes/messages';
import { DiscussionBlockUserScreen } from '../block/DiscussionBlockUserScreen';
import { DiscussionScreen } from '../DiscussionScreen';
import { BUYER_ID, createConversation, SELLER_ID } from '../testing/createConversation';

beforeEach(() => {
  const conversation = createConversation();
  conversation.say(BUYER_ID, 'Still there?');
  server.handlers.GetChatDiscussion = () => conversation.answer();
  server.handlers.UpdateReadDate = () => ({ data: { updateReadDate: true } });
});

const open = (canAccessBusinessTools = false) =>
  openScreen(DiscussionScreen, {
    route: MessagesRoute.Discussion,
    params: { discussionId: '7' },
    user: { id: BUYER_ID, userCapabilities: { canAccessBusinessTools, canSendQuickReplies: true } },
    screens: { [MessagesRoute.DiscussionBlockUserScreen]: DiscussionBlockUserScreen },
    leadsTo: [CoreRoute.RootBottomTab, BusinessAccountRoute.QuickReplies],
  });

const press = async (name: string) => {
  await routerIsFree();
  await userEvent.press(await screen.findByRole('button', { name }));
};

it('lets people block each other after a question, and leads them back to the inbox', async () => {
  server.answer(BlockUserDocument, { blockUser: true });
  await open();
  await press('More');
  await press('Block');
  expect(await screen.findByText('Block user')).toBeVisible();
  expect(server.sent('BlockUser')).toHaveLength(0);
  await press('Block');
  await waitFor(() => expect(screen.getByText(new RegExp(`^${CoreRoute.RootBottomTab}`))).toBeVisible());
  expect(server.sent('BlockUser')[0]?.variables).toEqual({
    userId: String(SELLER_ID),
    source: 'LISTING_CHAT',
  });
});

it('leads nobody away who has closed the question while the block was on its way', async () => {
  let answer: (isBlocked: { blockUser: boolean }) => void = () => {};
  server.answer(BlockUserDocument, () => new Promise((resolve) => (answer = resolve)));
  await open();
  await press('More');
  await press('Block');
  await press('Block');
  await press('Close');
  await act(async () => answer({ blockUser: true }));
  await routerIsFree();
  expect(screen.queryByText('Block user')).toBeNull();
  expect(screen.queryByText(new RegExp(`^${CoreRoute.RootBottomTab}`))).toBeNull();
});

it('leads businesses, and nobody else, from a conversation to their ready answers', async () => {
  await open(true);
  await press('Business tools');
  await press('Quick Replies');
  expect(await screen.findByText(new RegExp(`^${BusinessAccountRoute.QuickReplies}`))).toBeVisible();
});
