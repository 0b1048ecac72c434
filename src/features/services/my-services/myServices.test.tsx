import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ServiceAction, ServiceStatus } from '@/graphql/generated/schema';
import { GetMyServicesDocument } from '@/graphql/generated/services';
import { ServicePostingRoute, ServicesRoute } from '@/navigation/routes/services';
import { MyServicesScreen } from './MyServicesScreen';

jest.mock('@/analytics/braze', () => ({ logBrazeEvent: jest.fn() }));

const open = () =>
  openScreen(MyServicesScreen, {
    route: ServicesRoute.MyServices,
    user: {},
    leadsTo: [ServicePostingRoute.ServicePostingStack, ServicesRoute.ServiceDetail],
  });

const press = async (name: string) => userEvent.setup().press(await screen.findByRole('button', { name }));

const own = (id: string, value: ServiceStatus, label: string) => ({
  id,
  businessName: `Service ${id}`,
  status: { value, label },
  daysLeft: 1,
  createdDate: 'May 3, 2026',
  actions: [ServiceAction.Edit],
  quote: { startingCost: 20, endingCost: 35, rate: '1', label: '$20 to $35/hour' },
  serviceReviews: [{ author: 'Ann', rating: 4, text: 'Good', createdDate: '2025-01-05T23:30:00Z' }],
});

it('says how each service stands, and leads to what can be done about it', async () => {
  const expired = {
    ...own('2', ServiceStatus.Expired, 'Expired'),
    lastRepostedDate: 'Jun 1, 2026',
    actions: [ServiceAction.Repost],
  };
  server.answer(GetMyServicesDocument, {
    myServices: {
      services: [
        own('1', ServiceStatus.Active, 'Active'),
        expired,
        own('3', ServiceStatus.Pending, 'In review'),
      ],
    },
  });
  await open();
  for (const text of ['Active - 1 day left', 'Posted May 3, 2026', 'Expired', 'Reposted Jun 1, 2026']) {
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }
  expect(screen.getByText('In review')).toBeOnTheScreen();
  expect(screen.getAllByText(/osted /)).toHaveLength(2);

  await press('Repost');
  expect(await screen.findByText(/^ServicePostingStack/)).toHaveTextContent(
    /"screen":"PostServicePurchase".*"variant":"repost".*"id":"2".*"pricing":"range".*"quoteMaxCents":"35"/i,
  );
});

it('invites people to offer a first service', async () => {
  server.answer(GetMyServicesDocument, { myServices: { services: [] } });
  await open();
  expect(await screen.findByText('No service listings')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: /^Post/ })).toHaveLength(1);
});

it('asks again after a fault', async () => {
  server.answer(GetMyServicesDocument, () => refusal('BROKEN'));
  await open();
  await screen.findByRole('button', { name: 'Retry' });
  server.answer(GetMyServicesDocument, {
    myServices: { services: [own('1', ServiceStatus.Active, 'Active')] },
  });
  await press('Retry');
  expect(await screen.findByText('Service 1')).toBeOnTheScreen();
});
