import { PostFirstMessageDocument } from '@/graphql/generated/chat';
import {
  UpdateNotificationPreferenceChannelDocument,
  UserNotificationPrefsDocument,
} from '@/graphql/generated/notifications';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const choose = (as: string, channelType: string, enabled: boolean, preferenceId = 'messages') =>
  backend.ask(UpdateNotificationPreferenceChannelDocument, { preferenceId, channelType, enabled }, { as });

async function channelsOf(as: string) {
  const { data } = await backend.ask(UserNotificationPrefsDocument, {}, { as });
  const preferences = data?.userNotificationPreferences?.flatMap((group) => group.preferences ?? []);
  const channels = preferences?.find(({ id }) => id === 'messages')?.channels ?? [];
  return Object.fromEntries(channels.map(({ type, enabled }) => [type, enabled]));
}

it('tells people only on the ways that they have chosen', async () => {
  const { outbox, people } = backend.world;
  const listing = listings(backend.world)
    .all()
    .find(({ title }) => title === 'Skateboard, 8.25 inch deck');
  const seller = people.get(listing?.sellerId ?? 0);
  const write = async (text: string) => {
    const input = { listingId: listing?.listingId ?? '', text };
    await backend.ask(PostFirstMessageDocument, { input }, { as: 'buyer' });
    return outbox
      .list()
      .filter((letter) => letter.text === text)
      .map(({ to }) => to);
  };
  expect(await write('Hello')).toEqual([`${seller.name}’s phone`]);

  await choose(seller.account, 'push', false);
  await choose(seller.account, 'email', true);
  expect(await channelsOf(seller.account)).toEqual({ email: true, push: false });
  expect(await channelsOf('buyer')).toEqual({ email: false, push: true });
  expect(await write('Is it still there?')).toEqual([seller.email]);
});

it('refuses choices that do not exist', async () => {
  expect((await choose('buyer', 'pigeon', true)).errors).toHaveLength(1);
  expect((await choose('buyer', 'push', true, 'weather')).errors).toHaveLength(1);
});
