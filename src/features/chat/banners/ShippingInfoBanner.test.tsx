import { act, screen, userEvent } from '@testing-library/react-native';
import { connectBackend } from '@/domain/testing/connectBackend';
import { openScreen } from '@/domain/testing/openScreen';
import { PostFirstMessageDocument } from '@/graphql/generated/chat';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MessagesRoute } from '@/navigation/routes/messages';
import { listings } from '../../../../backend/modules/listings/listings';
import { DiscussionScreen } from '../DiscussionScreen';

const { backend, signIn } = connectBackend();
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const findItem = (title: string) =>
  listings(backend.world)
    .all()
    .find((one) => one.title === title);

test.each([
  ['nobody sells to the seller', 'seller', 'active'],
  ['a seller who has closed the account sells nothing', 'buyer2', 'deleted'],
] as const)('%s', async (_, reader, state) => {
  const input = { listingId: findItem('Red enamel teapot')?.listingId, text: 'Is it heavy?' };
  const { data } = await backend.ask(PostFirstMessageDocument, { input }, { as: 'buyer2' });
  backend.world.people.named('seller').state = state;
  signIn(reader);
  await openScreen(DiscussionScreen, {
    route: MessagesRoute.Discussion,
    params: { discussionId: data?.postFirstMessage?.discussionId ?? '' },
  });
  await wait(1000);
  expect(screen.getByText('Is it heavy?')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Make offer|Buy Now/ })).not.toBeOnTheScreen();
});

test.each([
  ['a store’s item is ordered', 'Alarm clock with two bells', ['Buy Now'], 'merchant'],
  ['a neighbour’s item is bought or offered for', 'Red enamel teapot', ['Make offer', 'Buy Now'], 'buyNow'],
])('%s', async (_, title, names, offerType) => {
  const listing = findItem(title);
  const input = { listingId: listing?.listingId, text: 'Is it heavy?' };
  await backend.ask(PostFirstMessageDocument, { input }, { as: 'buyer2' });
  signIn('buyer2');
  await openScreen(DiscussionScreen, {
    route: MessagesRoute.Discussion,
    params: { listingId: listing?.listingId },
    leadsTo: [LDNavigableRoute.ShippingOffer],
  });
  await wait(1000);
  const buttons = screen.getAllByRole('button', { name: /Make offer|Buy Now/ });
  expect(buttons).toHaveLength(names.length);
  await user.press(screen.getByRole('button', { name: 'Buy Now' }));
  await wait(500);
  expect(screen.getByText(new RegExp(`^/shipping-offer .*"offerType":"${offerType}"`))).toBeOnTheScreen();
});
