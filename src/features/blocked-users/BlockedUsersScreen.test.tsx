import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { FetchBlockedUsersDocument } from '@/graphql/generated/account';
import { BlockUserDocument, UnblockUserDocument } from '@/graphql/generated/blocking';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { BlockedUsersScreen } from './BlockedUsersScreen';

const open = () => openScreen(BlockedUsersScreen, { route: AccountSettingsRoute.BlockedUsers, user: {} });

const blockedUsers = [
  { userId: 1, name: 'Tom Novak' },
  { userId: 2, name: 'Carl Jensen', notActive: true },
];

test('lets people unblock somebody, and think better of it', async () => {
  const user = userEvent.setup();
  server.answer(FetchBlockedUsersDocument, { fetchBlockedUsers: { blockedUsers, nextPageCursor: null } });
  server.answer(UnblockUserDocument, { unblockUser: true });
  server.answer(BlockUserDocument, { blockUser: true });
  await open();

  // Whose account is closed stays as they are.
  await user.press(await screen.findByRole('button', { name: 'Unblock' }));
  expect(await screen.findByText('User unblocked')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Block' }));
  expect(await screen.findByText('User blocked')).toBeOnTheScreen();
  expect(screen.queryByText('Manage')).not.toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Unblock' })).toBeOnTheScreen();
});

test('tells a failure from an empty list', async () => {
  await open();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  server.answer(FetchBlockedUsersDocument, { fetchBlockedUsers: { blockedUsers: [] } });
  await userEvent.setup().press(retry);
  expect(await screen.findByText('No blocked users')).toBeOnTheScreen();
});
