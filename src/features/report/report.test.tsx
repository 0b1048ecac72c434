import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { BlockUserDocument } from '@/graphql/generated/blocking';
import { PUBLIC_PROFILE_QUERY } from '@/graphql/generated/profiles';
import {
  GetReportReasonsDocument,
  ReportListingDocument,
  ReportUserDocument,
} from '@/graphql/generated/reports';
import { BlockUserSource, ReportReasonType } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ReportRoute } from '@/navigation/routes/people';
import { ReportNavigator } from './ReportNavigator';

const user = userEvent.setup();
const press = async (name: string) => user.press(await screen.findByRole('button', { name }));

beforeEach(() => {
  server.answer(GetReportReasonsDocument, {
    getReportReasons: [{ id: 'rude', name: 'Rude', children: [{ id: 'rude.caps', name: 'Shouts' }] }],
  });
  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: { userId: 5, name: 'Ann' } });
  server.answer(ReportUserDocument, { reportUserForReason: true });
});

const open = () =>
  openScreen(ReportNavigator, {
    route: ReportRoute.ReportStack,
    params: {
      screen: ReportRoute.ReportReasons,
      params: { id: '5', reportType: ReportReasonType.User },
    },
    user: {},
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });

test('reports somebody once, however often the blocking fails', async () => {
  let isRefused = true;
  server.answer(BlockUserDocument, () => (isRefused ? refusal(500) : { blockUser: true }));
  await open();
  expect(await screen.findByText('Ann')).toBeOnTheScreen();
  await press('Rude');
  await press('Shouts');
  await user.press(await screen.findByRole('switch', { name: 'block switch is off' }));
  await press('Submit report');
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();

  isRefused = false;
  act(() => navigationRef.goBack());
  await press('Submit report');
  await waitFor(() => expect(server.sent('BlockUser')).toHaveLength(2));
  expect(server.sent('ReportUser').map(({ variables }) => variables)).toEqual([
    { data: { reportedUserId: '5', reasonId: 'rude.caps', additionalText: '' } },
  ]);
  expect(server.sent('BlockUser')[0]?.variables).toEqual({
    userId: '5',
    source: BlockUserSource.ReportFlow,
  });
  expect(await screen.findByText('Thank you. We’ll look into it.')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Submit report' })).toBeNull());
});

test('takes no report for another reason without a note, and lists the reasons for who can’t be seen', async () => {
  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: null });
  await open();
  await press('None of the above');
  await press('Submit report');
  expect(await screen.findByText(/Please add a note/)).toBeOnTheScreen();
  expect(server.sent('ReportUser')).toEqual([]);

  await user.type(screen.getByLabelText('Add a note'), 'Sings at night');
  await press('Submit report');
  await waitFor(() => expect(server.sent('ReportUser')).toHaveLength(1));
  expect(server.sent('ReportUser')[0]?.variables.data).toMatchObject({
    reasonId: '0',
    additionalText: 'Sings at night',
  });
});

test('reports an ad by its id', async () => {
  server.answer(ReportListingDocument, { reportListing: true });
  await openScreen(ReportNavigator, {
    route: ReportRoute.ReportStack,
    params: { screen: LDNavigableRoute.ReportAd, params: { adId: 'ad-7' } },
    user: {},
  });
  await press('Rude');
  await press('Shouts');
  await press('Submit report');
  await waitFor(() => expect(server.sent('ReportListing')).toHaveLength(1));
  expect(server.sent('ReportListing')[0]?.variables).toMatchObject({
    listingId: 'ad-7',
    reasonId: 'rude.caps',
  });
});

test.each(['PublicProfile', 'GetReportReasons'])(
  'names the lost connection when %s gets lost',
  async (name) => {
    delete server.handlers[name];
    await open();
    expect(await screen.findByText('Network connection lost')).toBeOnTheScreen();
  },
);
