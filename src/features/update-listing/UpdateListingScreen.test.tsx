import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ArchiveChatsDocument } from '@/graphql/generated/inbox';
import { GetInboxAlertsDocument } from '@/graphql/generated/inbox-alerts';
import { MY_OFFERS_LISTING_DASHBOARD_DATA } from '@/graphql/generated/listing-dashboard';
import { GetUpdateListingScreenDataDocument, MarkListingSoldDocument } from '@/graphql/generated/my-listings';
import { ListingState } from '@/graphql/generated/schema';
import { CoreRoute } from '@/navigation/routes/core';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { RateUserRoute } from '@/navigation/routes/people';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { UpdateListingScreen } from './UpdateListingScreen';

const listingId = 'lamp-7';

interface Given {
  state?: ListingState;
  market?: string;
  conversations?: number;
}

async function open({ state = ListingState.Listed, market = '1', conversations = 0 }: Given = {}) {
  server.answer(GetUpdateListingScreenDataDocument, {
    listing: { id: '7', listingId, title: 'Lamp', price: '20', state, dma: { id: market } },
    sellerDiscussionsPaged: {
      discussions: Array.from({ length: conversations }, (_, index) => ({ id: `chat-${index}` })),
    },
  });
  server.answer(GetInboxAlertsDocument, {
    inboxAlerts: {
      alerts: [
        { id: 'views', type: 'listing_views', objectId: listingId },
        { id: 'other', type: 'unsold_listing', objectId: 'chair-8' },
        { id: 'this', type: 'unsold_listing', objectId: listingId },
      ],
    },
  });
  server.answer(ArchiveChatsDocument, { archiveChats: true });
  await openScreen(UpdateListingScreen, {
    route: MyListingsRoute.UpdateListing,
    params: { listingId },
    user: {},
    leadsTo: [
      CoreRoute.RootBottomTab,
      ItemDetailRoute.ItemDetail,
      LDNavigableRoute.ErrorDialog,
      RateUserRoute.RateUser,
    ],
  });
  await screen.findByText('$20');
}

const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));
const expectClosed = () => waitFor(() => expect(screen.queryByText('$20')).not.toBeOnTheScreen());

it.each([
  {
    answer: 'Yes, mark available',
    operation: 'UpdateListingAvailable',
    accepted: { updateListingAvailable: true },
    toast: 'Listing updated',
    leadsTo: /item.*"listingId":"lamp-7"/i,
  },
  {
    answer: 'No, archive it',
    operation: 'ArchiveListing',
    accepted: { archiveListing: true },
    toast: 'Listing archived',
    leadsTo: /"status":"archived"/,
  },
  {
    answer: 'No, archive it',
    state: ListingState.Sold,
    operation: 'ArchiveListing',
    accepted: { archiveListing: true },
    toast: 'This was just sold',
    leadsTo: /"status":"archived"/,
  },
])('takes "$answer", closes with "$toast", and puts its notification away', async (given) => {
  await open();
  server.answer(MY_OFFERS_LISTING_DASHBOARD_DATA, {
    listingDashboardData: { listing: { id: '7', listingId, state: given.state ?? ListingState.Unlisted } },
  });
  server.handlers[given.operation] = () => ({ data: given.accepted });
  await press(given.answer);
  expect(await screen.findByText(given.toast)).toBeVisible();
  await expectClosed();
  await waitFor(() => expect(server.sent('ArchiveChats')).toHaveLength(1));
  expect(server.sent('ArchiveChats')[0]?.variables).toEqual({ ids: ['this'] });
  await press('View');
  expect(await screen.findByText(given.leadsTo)).toBeVisible();
});

it('marks the listing sold once the seller is sure, and asks who bought it if somebody has written', async () => {
  await open({ conversations: 2 });
  server.answer(MarkListingSoldDocument, { markListingSold: true });
  await press('No, mark sold');
  await press('Cancel');
  expect(server.sent('MarkListingSold')).toHaveLength(0);
  await press('No, mark sold');
  await press('Mark sold');
  expect(await screen.findByText(/^\/rate-user .*"listingId":"lamp-7"/)).toBeVisible();
  expect(server.sent('MarkListingSold')).toHaveLength(1);
});

it('says of what was bought meanwhile that it is sold, and asks for no rating', async () => {
  await open({ conversations: 2 });
  server.answer(MarkListingSoldDocument, () => refusal('JUST_SOLD'));
  await press('No, mark sold');
  await press('Mark sold');
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.ErrorDialog}`))).toBeVisible();
  expect(screen.getByText('This item is sold.', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.queryByText(/^\/rate-user/)).not.toBeOnTheScreen();
});

it('stays open after a failure, with its notification, for another try', async () => {
  await open();
  server.handlers.ArchiveListing = () => refusal(500);
  await press('No, archive it');
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.ErrorDialog}`))).toBeVisible();
  expect(screen.queryByText('Listing archived')).not.toBeOnTheScreen();
  expect(server.sent('GetInboxAlerts')).toHaveLength(0);
});

it.each([
  [ListingState.Sold, 'This item is sold.'],
  [ListingState.Unlisted, 'This item is archived.'],
  [ListingState.Pending, 'Is this item still for sale?'],
])('only tells of a listing that is %s', async (state, text) => {
  await open({ state, market: '820' });
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.getByText('Listing expired')).toBeVisible();
  expect(screen.queryByRole('button', { name: /^(Yes|No)/ })).not.toBeOnTheScreen();
});
