import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { ErrorDialogScreen } from '@/frame/dialogs/ErrorDialogScreen';
import {
  GetRentalDocument,
  RemoveSavedRentalDocument,
  RequestRentalAvailabilityDocument,
  SaveRentalDocument,
} from '@/graphql/generated/rentals';
import { navigationRef } from '@/navigation/navigationRef';
import { WebViewRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { pressBack } from '@/platform/screen/back.web';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { RentalDetailFloorPlanScreen } from './RentalDetailFloorPlanScreen';
import { RentalDetailScreen } from './RentalDetailScreen';

const user = userEvent.setup();

const property = { id: 'court', name: 'Maple Court', description: null, images: [], amenities: [], fees: [] };
const unit = (name: string) => ({
  id: `court-${name}`,
  name,
  rent: 950,
  bedrooms: '0',
  bathrooms: '1',
  available: true,
  saved: false,
  isFanout: false,
  amenities: [],
  property,
  floorPlan: { squareFeet: 550 },
});
const rental = { ...unit('4B'), additionalUnits: ['1A', '2C', '3D'].map(unit) };

const params = { id: rental.id, propertyId: property.id };

const open = (more: object = {}, options: Parameters<typeof openScreen>[1] = {}) =>
  openScreen(RentalDetailScreen, {
    route: RentalsRoute.RentalDetail,
    params: { ...params, ...more },
    screens: {
      [RentalsRoute.RentalDetailFloorPlan]: RentalDetailFloorPlanScreen,
      [LDNavigableRoute.ErrorDialog]: ErrorDialogScreen,
    },
    ...options,
  });

const heart = () => screen.getByRole('button', { name: 'Save this home' });

beforeEach(() => server.answer(GetRentalDocument, { rental }));

test('asks for the home and its neighbours, and tells from which search people come', async () => {
  const analyticsData = { searchSessionId: 'search-1', querySource: '', viewOrigin: 'list' };
  await open({ rental: { id: rental.id, additionalUnits: [{ id: 'b' }, { id: 'a' }] }, analyticsData });
  const [request] = server.sent('GetRental');
  expect(request?.variables.input).toEqual({
    unitId: rental.id,
    propertyId: 'court',
    additionalUnits: ['b', 'a'],
    analytics: { platform: 'android', viewOrigin: 'list' },
  });
  expect(request?.headers['x-user-search-id']).toBe('search-1');
  expect(within(screen.getByTestId('RentalDetailSummary')).getByText(/^Unit/)).toHaveTextContent(
    'Unit 4B | Studio | 1 ba | 550 sqft',
  );
});

test('opened by a link it knows neither neighbours nor search', async () => {
  await open();
  const [request] = server.sent('GetRental');
  expect(request?.variables.input).toMatchObject({ additionalUnits: [], analytics: { platform: 'android' } });
  expect(request?.headers).not.toHaveProperty('x-user-search-id');
});

test('shows the first homes of the building, and all on request', async () => {
  await open();
  expect(screen.getAllByTestId('RentalDetailUnitRow')).toHaveLength(3);
  await user.press(screen.getByText('See more'));
  expect(screen.getAllByTestId('RentalDetailUnitRow')).toHaveLength(4);
});

test('a home that is gone leads to the others', async () => {
  server.answer(GetRentalDocument, () => refusal(404));
  await open();
  expect(await screen.findByText('Rental not found')).toBeOnTheScreen();
  expect(screen.queryByText('Contact agent')).not.toBeOnTheScreen();
});

test('any other failure can be tried again', async () => {
  server.answer(GetRentalDocument, () => refusal(500));
  await open();
  server.answer(GetRentalDocument, { rental });
  await user.press(await screen.findByTestId('ErrorRetryButton'));
  expect(await screen.findByTestId('RentalDetailSummary')).toBeOnTheScreen();
});

test('another home of the building says why it is shown, and not on its own page', async () => {
  server.answer(GetRentalDocument, { rental: { ...rental, isFanout: true } });
  await open({ id: 'court-gone' });
  expect(await screen.findByText('Unit unavailable')).toBeOnTheScreen();
  await user.press(screen.getByText('OK'));
  await waitFor(() => expect(screen.queryByText('Unit unavailable')).not.toBeOnTheScreen());

  await open();
  expect(screen.queryByText('Unit unavailable')).not.toBeOnTheScreen();
});

describe('the heart', () => {
  test('is that of the person who has signed in meanwhile', async () => {
    await open();
    expect(heart()).not.toBeSelected();
    server.answer(GetRentalDocument, { rental: { ...rental, saved: true } });
    act(() => signIn());
    await waitFor(() => expect(heart()).toBeSelected());
  });

  test('fills at once, and empties again when the server refuses', async () => {
    let answer: (reply: { saveRental: { success: boolean } }) => void = () => undefined;
    server.answer(SaveRentalDocument, () => new Promise((resolve) => (answer = resolve)));
    await open({}, { user: {} });
    await user.press(heart());
    expect(heart()).toBeSelected();
    await act(async () => answer({ saveRental: { success: false } }));
    expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
    expect(screen.queryByText('Rental saved')).not.toBeOnTheScreen();
    act(() => navigationRef.goBack());
    expect(heart()).not.toBeSelected();
  });

  test('follows quick taps, which reach the server one after the other', async () => {
    const order: string[] = [];
    let release: () => void = () => undefined;
    server.answer(SaveRentalDocument, async () => {
      await new Promise<void>((resolve) => (release = resolve));
      order.push('saved');
      return { saveRental: { success: true } };
    });
    server.answer(RemoveSavedRentalDocument, () => {
      order.push('removed');
      return { removeSavedRental: { success: true } };
    });
    await open({}, { user: {} });
    await user.press(heart());
    await user.press(heart());
    expect(heart()).not.toBeSelected();
    await act(async () => release());
    await waitFor(() => expect(order).toEqual(['saved', 'removed']));
    expect(heart()).not.toBeSelected();
  });
});

test('writes to the agent of the home whose floor plan is open, and keeps the text when that fails', async () => {
  server.answer(RequestRentalAvailabilityDocument, () => refusal(500));
  await open({}, { user: { account: { email: 'ada@lindora.test' } } });
  const [, neighbour] = screen.getAllByTestId('RentalDetailUnitRow');
  if (neighbour) await user.press(neighbour);
  await user.press((await screen.findAllByRole('button', { name: 'Contact agent' })).at(-1) ?? heart());

  expect(screen.getByLabelText('Email')).toHaveDisplayValue('ada@lindora.test');
  const submit = () => user.press(screen.getByTestId('CheckAvailabilityForm.Submit'));
  await submit();
  expect(server.sent('RequestRentalAvailability')).toEqual([]);
  await user.type(screen.getByLabelText('First name'), 'Ada');
  await user.type(screen.getByLabelText('Last name'), 'Moss');
  await submit();
  expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('Ada');

  server.answer(RequestRentalAvailabilityDocument, { requestRentalAvailability: { success: true } });
  await submit();
  expect(await screen.findByText('Success')).toBeOnTheScreen();
  expect(server.sent('RequestRentalAvailability').at(-1)?.variables.input).toMatchObject({
    unitId: 'court-1A',
    propertyId: 'court',
    firstName: 'Ada',
    analytics: { querySource: 'RentalDetailFloorPlan' },
  });
});

test('the back key leads from the terms to the form, with all that has been typed', async () => {
  const log = jest.spyOn(firebaseAnalytics, 'logEvent');
  await open({}, { leadsTo: [WebViewRoute.WebView] });
  await user.press(screen.getByRole('button', { name: 'Contact agent' }));
  await user.type(screen.getByLabelText('First name'), 'Ada');
  await user.press(screen.getByText('Terms of Service'));
  expect(await screen.findByText(/^WebView/)).toBeOnTheScreen();

  expect(pressBack()).toBe(false);
  act(() => navigationRef.goBack());
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('Ada');

  act(() => void pressBack());
  expect(screen.queryByLabelText('First name')).not.toBeOnTheScreen();
  const closing = expect.objectContaining({ element_name: 'AvailabilityFormClose', screen_name: 'FormFill' });
  expect(log).toHaveBeenCalledWith('rentals_ui_event', closing);
});

test('a home stays in sight when it can’t be loaded anew after a sign-in', async () => {
  await open();
  server.handlers.GetRental = () => refusal(500);
  act(() => signIn());
  await waitFor(() => expect(server.sent('GetRental').length).toBeGreaterThan(1));
  await act(async () => undefined);
  expect(screen.getByTestId('RentalDetailSummary')).toBeOnTheScreen();
  expect(screen.queryByTestId('ErrorState')).not.toBeOnTheScreen();
});
