import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  PUBLIC_PROFILE_AUTOS_DEALER_ITEMS_QUERY,
  PUBLIC_PROFILE_USER_ITEMS_QUERY,
} from '@/graphql/generated/profiles';
import { LDUserAutosDealerItems } from './LDUserAutosDealerItems';
import { LDUserItems } from './LDUserItems';

const car = (id: string) => ({
  __typename: 'Listing' as const,
  id,
  listingId: `car-${id}`,
  title: `Car ${id}`,
  price: '1500',
});

const pages = [[car('1'), car('2')], [car('2'), car('3')], []];

const answerPages = () =>
  server.answer(PUBLIC_PROFILE_AUTOS_DEALER_ITEMS_QUERY, ({ page }) => ({
    userItems: pages[(page ?? 1) - 1] ?? [],
  }));

const asked = () => server.sent('PublicProfileAutosDealerItems').map(({ variables }) => variables.page);

it('shows more cars of a dealer once somebody asks for them', async () => {
  answerPages();
  const onMore = jest.fn();
  const onClickItem = jest.fn();
  await openScreen(() => (
    <LDUserAutosDealerItems
      userId="9"
      useLoadMoreConfirmationButton
      onFirstLoadMoreCallback={onMore}
      onClickItem={onClickItem}
    />
  ));
  await userEvent.press(await screen.findByText('Car 2'));
  expect(onClickItem).toHaveBeenCalledWith(expect.objectContaining({ listingId: 'car-2' }));
  expect(screen.getAllByText('$1500')).toHaveLength(2);
  expect(asked()).toEqual([1]);
  await userEvent.press(screen.getByRole('button', { name: 'View more items' }));
  await screen.findByText('Car 3');
  expect(screen.getAllByText('Car 2')).toHaveLength(1);
  expect(onMore).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'View more items' })).not.toBeOnTheScreen();
});

it('offers no further cars where there are none', async () => {
  server.answer(PUBLIC_PROFILE_AUTOS_DEALER_ITEMS_QUERY, { userItems: [] });
  await openScreen(() => <LDUserAutosDealerItems userId={9} useLoadMoreConfirmationButton />);
  await waitFor(() => expect(asked()).toEqual([1]));
  await act(async () => undefined);
  expect(screen.queryByRole('button', { name: 'View more items' })).not.toBeOnTheScreen();
});

it('asks again for a first page that has failed', async () => {
  server.answer(PUBLIC_PROFILE_USER_ITEMS_QUERY, () => refusal(500));
  await openScreen(() => <LDUserItems userId={9} />);
  const retry = await screen.findByRole('button', { name: /retry|try again/i });
  server.answer(PUBLIC_PROFILE_USER_ITEMS_QUERY, { userItems: [car('1')] });
  await act(async () => fireEvent.press(retry));
  expect(await screen.findByRole('button', { name: 'Car 1' })).toBeOnTheScreen();
});
