import { screen, userEvent } from '@testing-library/react-native';
import * as events from '@/analytics/logEvent';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetSuggestedContactsDocument } from '@/graphql/generated/chat';
import { ContactType } from '@/graphql/generated/schema';
import { MessagesRoute } from '@/navigation/routes/messages';
import { StartChatScreen } from './StartChatScreen';

test('leads from a follower to a chat with them', async () => {
  const user = userEvent.setup();
  const logEvent = jest.spyOn(events, 'logEvent');
  server.answer(GetSuggestedContactsDocument, ({ input }) => ({
    suggestedContacts: {
      suggestedContacts:
        input.contactType === ContactType.Follower
          ? [{ userProfile: { userId: 5, name: 'Tara Singh' } }]
          : [],
    },
  }));
  await openScreen(StartChatScreen, {
    route: MessagesRoute.StartChat,
    user: {},
    leadsTo: [MessagesRoute.Discussion],
  });
  expect(await screen.findByRole('button', { name: /Tara Singh/ })).toBeOnTheScreen();
  // Lists that nobody has looked at aren't asked for.
  expect(server.sent('GetSuggestedContacts')).toHaveLength(1);
  await user.press(screen.getByRole('tab', { name: 'Following' }));
  expect(await screen.findByText('You are not following anyone')).toBeOnTheScreen();

  await user.press(screen.getByRole('tab', { name: 'Followers' }));
  await user.press(await screen.findByRole('button', { name: /Tara Singh/ }));
  expect(await screen.findByText(/^Discussion .*"otherUserId":"5"/)).toBeOnTheScreen();
  expect(logEvent).toHaveBeenCalledWith(
    'chat_ui_event',
    expect.objectContaining({ screen_name: 'FollowersUsersStartChat' }),
  );
});

test.each([
  ['RecentUsersStartChat', 'Recent'],
  ['FollowingUsersStartChat', 'Following'],
  ['SomethingElse', 'Followers'],
])('a link to %s opens the tab "%s"', async (tab, name) => {
  server.answer(GetSuggestedContactsDocument, {});
  await openScreen(StartChatScreen, { route: MessagesRoute.StartChat, params: { tab }, user: {} });
  expect(await screen.findByRole('tab', { name, selected: true })).toBeOnTheScreen();
});
