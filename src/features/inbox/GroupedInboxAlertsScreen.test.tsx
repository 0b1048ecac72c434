import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetInboxAlertsDocument } from '@/graphql/generated/inbox-alerts';
import { GetListingDetailByListingIdDocument } from '@/graphql/generated/listing-detail';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MessagesRoute, NotificationsRoute } from '@/navigation/routes/messages';
import { GroupedInboxAlertsScreen } from './GroupedInboxAlertsScreen';

const route = NotificationsRoute.GroupedInboxAlerts;

test('shows the conversations about one listing, and leads to them', async () => {
  const alerts = ['Ann', 'Bob'].map((title) => ({
    title,
    type: 'message',
    objectId: `chat-${title}`,
    read: title === 'Bob',
  }));
  server.answer(GetInboxAlertsDocument, { inboxAlerts: { alerts } });
  await openScreen(GroupedInboxAlertsScreen, {
    route,
    params: { listingId: 'clock-1001', listingTitle: 'Mantel clock' },
    user: {},
    leadsTo: [MessagesRoute.Discussion],
  });
  const [request] = server.sent('GetInboxAlerts');
  expect(request?.variables.input).toMatchObject({ filters: [{ key: 'listing', value: 'clock-1001' }] });
  expect(screen.getByRole('heading', { name: 'Mantel clock' })).toBeOnTheScreen();
  expect(screen.getByText('1 unread')).toBeOnTheScreen();

  await userEvent.setup().press(screen.getByRole('button', { name: /^Unread, Ann/ }));
  expect(await screen.findByText(/^Discussion .*"discussionId":"chat-Ann"/)).toBeOnTheScreen();
});

test('leads to the selling dashboard, also if the listing can’t be loaded', async () => {
  server.answer(GetInboxAlertsDocument, {});
  server.answer(GetListingDetailByListingIdDocument, () => refusal(500));
  await openScreen(GroupedInboxAlertsScreen, {
    route,
    params: { listingId: 'clock-1001', listingTitle: 'Mantel clock' },
    user: {},
    leadsTo: [LDNavigableRoute.SellingItemDashboard],
  });
  await userEvent.setup().press(await screen.findByRole('button', { name: 'Mantel clock' }));
  expect(await screen.findByText(/^\/selling-dashboard .*clock-1001/)).toBeOnTheScreen();
});
