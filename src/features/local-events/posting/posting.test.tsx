import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { addMonths } from 'date-fns';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import {
  CreateOrUpdateLocalEventPostDocument,
  LocalEventDetailsDocument,
  LocalEventFormDataDocument,
  LocalEventPostOptionsDocument,
  type MyLocalEventFragment,
} from '@/graphql/generated/events';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LocalEventPostingRoute, LocalEventsRoute } from '@/navigation/routes/localEvents';
import { setAppState } from '@/platform/device/appStateSource.web';
import { http } from '@/platform/network/http';
import { setPermission } from '@/platform/permissions/permissionService.web';
import { NativeLDPhotoUpload } from '@/platform/photos/photoUpload';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { LocalEventDetailScreen } from '../detail/LocalEventDetailScreen';
import { LocalEventPostingNavigator } from './LocalEventPostingNavigator';

jest.mock('@/domain/photos/shrinkForUpload', () => ({
  shrinkForUpload: async (uri: string) => ({ uri, discard: () => undefined }),
}));

const user = userEvent.setup();

const option = (value: string, isDefault = false) => ({ value, label: `Option ${value}`, isDefault });

const posted = { id: '9', title: 'Lantern walk' };

const event: Partial<MyLocalEventFragment> = {
  id: '9',
  title: 'Lantern walk',
  description: 'We walk.',
  startDate: '2030-06-07T03:30:00.000Z',
  endDate: '2030-06-07T04:00:00.000Z',
  timeZone: 'America/Los_Angeles',
  location: {
    streetAddress1: '12 Main St',
    city: 'Portland',
    state: 'OR',
    zipcode: '97204',
    latitude: '45.5',
    longitude: '-122.7',
  },
  audiences: 'adults',
  categoryIds: ['music'],
  price: '12.50',
  ticketLink: 'https://walk.test',
  feedImageUrl: 'https://pictures.test/9',
  fullResImage: { uuid: 'full', url: null },
  croppedImage: { uuid: 'cropped', url: null },
};

const open = (params: { eventId?: string } = {}) =>
  openScreen(LocalEventPostingNavigator, {
    route: LocalEventPostingRoute.LocalEventPostingStack,
    params: { screen: LocalEventPostingRoute.PostLocalEvent, params },
    user: {},
    leadsTo: [LDNavigableRoute.ErrorDialog, LocalEventsRoute.LocalEventsDetails],
  });

const press = async (name: string | RegExp) => user.press(await screen.findByRole('button', { name }));

const sentInput = () => server.sent('CreateOrUpdateLocalEventPost').at(-1)?.variables.input;

/** What the web service knows of an address. */
const findAddress = (...types: string[]) => ({
  geometry: { location: { lat: 39.8, lng: -89.6 } },
  address_components: types.map((type) => ({ types: [type], short_name: type })),
});

beforeEach(() => {
  server.answer(LocalEventPostOptionsDocument, {
    localEventPostOptions: {
      categoryOptions: { title: null, options: [option('music'), option('food')] },
      audienceOptions: { options: [option('all'), option('kids', true)] },
      startTimeOptions: { options: [option('18:00', true), option('19:00')] },
      endTimeOptions: { options: [option('18:00'), option('20:00', true)] },
    },
  });
  server.answer(LocalEventFormDataDocument, { localEventFormData: { event } });
  server.answer(CreateOrUpdateLocalEventPostDocument, {
    createOrUpdateLocalEventPost: { eventPosted: posted },
  });
  jest.spyOn(LDCameraRoll, 'deletePhotosAt').mockResolvedValue(undefined);
});

test('a new event is filled in on its screens, posted, and shown', async () => {
  const log = jest.spyOn(firebaseAnalytics, 'logEvent');
  const prediction = {
    structured_formatting: { main_text: '12 Main St', secondary_text: 'Springfield, IL' },
  };
  const parts = ['street_number', 'route', 'locality', 'administrative_area_level_1', 'postal_code'];
  jest.spyOn(http, 'get').mockImplementation(async (url) => ({
    status: 200,
    data: url.includes('autocomplete') ? { predictions: [prediction] } : { results: [findAddress(...parts)] },
  }));
  await open();
  await press('Post my event');
  expect(await screen.findByText('Please add a title and description to your event')).toBeOnTheScreen();
  expect(screen.getByText('Please add a date and time to your event')).toBeOnTheScreen();
  expect(screen.getByText('Please add a location for your event')).toBeOnTheScreen();
  expect(server.sent('CreateOrUpdateLocalEventPost')).toEqual([]);

  await press(/Add title and description/);
  fireEvent.changeText(await screen.findByLabelText('Event title'), ' Lantern walk ');
  expect(screen.getByRole('button', { name: 'Add' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Event description'), 'We walk.');
  await press('Add');
  expect(await screen.findByText('Lantern walk')).toBeOnTheScreen();

  await press(/Add location/);
  fireEvent.changeText(await screen.findByPlaceholderText('Search location'), '12 Ma');
  await user.press(await screen.findByText('12 Main St'));
  await press('Add location');
  expect(await screen.findByText('locality, administrative_area_level_1 postal_code')).toBeOnTheScreen();

  await press(/Add date and time/);
  await press('Next month');
  const day = addMonths(new Date(), 1);
  await press(new RegExp(`${day.toLocaleDateString('en-US', { month: 'long' })} 15`));
  await press('Next');
  await press('Apply');
  expect(await screen.findByText('6:00 PM - 8:00 PM')).toBeOnTheScreen();

  await press('Event type');
  await user.press(await screen.findByRole('checkbox', { name: 'Option music' }));
  await press('Add');
  await press('Post my event');
  expect(await screen.findByText('Event posted!')).toBeOnTheScreen();
  expect(sentInput()).toMatchObject({
    title: 'Lantern walk',
    audiences: ['kids'],
    categoryIds: ['music'],
    startDate: expect.stringMatching(/-15T12:00:00.000Z$/),
    minPrice: '0',
    location: { streetAddress1: 'street_number route', latitude: '39.8' },
  });
  expect(sentInput()).not.toHaveProperty('croppedUUID');
  const drafts = log.mock.calls.flatMap(([, data]) => data?.draft_id ?? []);
  expect(new Set(drafts).size).toBe(1);
  // The chosen day has no zone: it would be another one where the phone is by the time that all is filled in.
  const days = log.mock.calls.flatMap(([, data]) => data?.event_start_date ?? []);
  expect(days.at(-1)).toMatch(/-15T\d\d:\d\d:\d\d 18:00$/);

  await user.press(screen.getByText('Lantern walk'));
  expect(await screen.findByText(/^LocalEventsDetails/)).toBeOnTheScreen();
  expect(screen.queryByText('Event posted!', { includeHiddenElements: true })).not.toBeOnTheScreen();
});

test('times that are still on their way can’t be refused', async () => {
  const { LocalEventPostOptions: answer } = server.handlers;
  let bringTimes = () => {};
  const waiting = new Promise<void>((resolve) => {
    bringTimes = resolve;
  });
  server.handlers.LocalEventPostOptions = async (request) => {
    await waiting;
    return answer?.(request) ?? {};
  };
  await open();
  await press(/Add date and time/);
  await press('Next month');
  await press(/ 15/);
  await press('Next');
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  bringTimes();
  expect(await screen.findByRole('radio', { name: 'Option 18:00', checked: true })).toBeOnTheScreen();
  await press('Apply');
  expect(await screen.findByText('6:00 PM - 8:00 PM')).toBeOnTheScreen();
});

test('an event keeps its own day, clock and picture when it is changed', async () => {
  await open({ eventId: '9' });
  expect(await screen.findByText('Thu, Jun 6')).toBeOnTheScreen();
  expect(screen.getByText('8:30 PM - 9:00 PM')).toBeOnTheScreen();
  await press('Update event');
  expect(await screen.findByText('Event updated!')).toBeOnTheScreen();
  expect(sentInput()).toMatchObject({
    id: '9',
    startDate: '2030-06-06T12:00:00.000Z',
    eventStartTime: '20:30',
    minPrice: '12.5',
    fullResUUID: 'full',
    croppedUUID: 'cropped',
  });
});

test('a new name leaves place and price as another phone has made them, and times stay together', async () => {
  await open({ eventId: '9' });
  await press(/Edit: .*title and description/);
  fireEvent.changeText(await screen.findByLabelText('Event title'), 'Torch walk');
  await press('Update');
  await press(/Edit: .*date and time/);
  await press('Next');
  await user.press(await screen.findByRole('radio', { name: 'Option 19:00' }));
  await press('Update');
  const moved = {
    ...event,
    startDate: '2030-07-02T00:00:00.000Z',
    endDate: '2030-07-02T01:00:00.000Z',
    location: { ...event.location, streetAddress1: '3 Mill Ln' },
    price: '15',
    croppedImage: { uuid: 'new', url: null },
  };
  server.answer(LocalEventFormDataDocument, { localEventFormData: { event: moved } });
  await press('Update event');
  await screen.findByText('Event updated!');
  expect(sentInput()).toMatchObject({
    title: 'Torch walk',
    startDate: '2030-06-06T12:00:00.000Z',
    eventStartTime: '19:00',
    location: { streetAddress1: '3 Mill Ln', city: 'Portland' },
    minPrice: '15',
    croppedUUID: 'new',
  });
});

test('an event that nobody knows the end of gets one', async () => {
  server.answer(LocalEventFormDataDocument, { localEventFormData: { event: { ...event, endDate: null } } });
  await open({ eventId: '9' });
  await press(/date and time/);
  await press(/ 15/);
  await press('Next');
  await press('Update');
  await press('Update event');
  await screen.findByText('Event updated!');
  expect(sentInput()).toMatchObject({ endDate: expect.stringMatching(/-15T12:00:00.000Z$/) });
});

test('the page that an event was changed from shows all that is new', async () => {
  const page = { id: '9', title: 'Lantern walk', ownerId: 7, address: 'Old Mill' };
  server.answer(LocalEventDetailsDocument, { localEventDetails: page });
  await openScreen(LocalEventDetailScreen, {
    route: LocalEventsRoute.LocalEventsDetails,
    params: { id: '9' },
    user: {},
    screens: { [LocalEventPostingRoute.LocalEventPostingStack]: LocalEventPostingNavigator },
  });
  await press('Edit');
  await screen.findByText('Edit my event');
  server.answer(LocalEventDetailsDocument, { localEventDetails: { ...page, address: 'New Mill' } });
  await press('Update event');
  await screen.findByText('Event updated!');
  await press('Close');
  expect(await screen.findByText('New Mill')).toBeOnTheScreen();
});

test('a refused event stays as it was filled in', async () => {
  server.answer(CreateOrUpdateLocalEventPostDocument, {
    createOrUpdateLocalEventPost: { eventPosted: null },
  });
  await open({ eventId: '9' });
  await press('Update event');
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
  expect(screen.getByText('Lantern walk', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('a photo counts only once it is framed', async () => {
  setPermission('android.permission.READ_MEDIA_IMAGES', 'granted');
  const photo = { uri: 'file:///new.jpg', width: 4000, height: 3000 };
  const copy = jest.spyOn(LDCameraRoll, 'savePhotosFromGallery').mockResolvedValue([{ ...photo, id: 'new' }]);
  const crop = jest.spyOn(LDCameraRoll, 'cropPhoto').mockResolvedValue({ ...photo, uri: 'file:///crop.jpg' });
  const uploads: string[] = [];
  server.answer(GeneratePhotoUuidsDocument, ({ numberOfPhotos }) => {
    uploads.push(String(numberOfPhotos));
    return { generateS3PhotoUuids: [] };
  });
  await open({ eventId: '9' });
  await press('Edit photo');
  await press('Photo 2');
  expect(copy).toHaveBeenCalledWith(expect.objectContaining({ photoIds: ['sample-2'] }));
  await press('Cancel');
  expect(await screen.findByRole('button', { name: 'Edit photo' })).toBeOnTheScreen();
  expect(crop).not.toHaveBeenCalled();

  await press('Edit photo');
  await press('Photo 2');
  await press('Done');
  await screen.findByRole('button', { name: 'Delete photo' });
  expect(crop).toHaveBeenCalledWith(
    expect.objectContaining({ uri: photo.uri, x: 0, y: 375, width: expect.closeTo(4000) }),
  );
  await press('Delete photo');
  await press('Update event');
  await screen.findByText('Event updated!');
  expect(uploads).toEqual([]);
  expect(sentInput()).not.toHaveProperty('croppedUUID');
});

test('what is changed while a photo is on its way counts, and who leaves then posts nothing', async () => {
  setPermission('android.permission.READ_MEDIA_IMAGES', 'granted');
  const photo = { uri: 'file:///new.jpg', width: 4000, height: 3000 };
  jest.spyOn(LDCameraRoll, 'savePhotosFromGallery').mockResolvedValue([{ ...photo, id: 'new' }]);
  jest.spyOn(LDCameraRoll, 'cropPhoto').mockResolvedValue({ ...photo, uri: 'file:///crop.jpg' });
  const places = ['a', 'b'].map((uuid) => ({ uuid, location: `https://pictures.test/${uuid}` }));
  server.answer(GeneratePhotoUuidsDocument, { generateS3PhotoUuids: places });
  let arrive = () => {};
  const upload = () => new Promise<void>((resolve) => (arrive = resolve));
  jest.spyOn(NativeLDPhotoUpload, 'upload').mockImplementation(upload);
  const post = async () => {
    await open({ eventId: '9' });
    await press('Edit photo');
    await press('Photo 2');
    await press('Done');
    await screen.findByRole('button', { name: 'Delete photo' });
    jest.spyOn(NativeLDPhotoUpload, 'upload').mockClear().mockResolvedValueOnce(undefined);
    await press('Update event');
    await waitFor(() => expect(NativeLDPhotoUpload.upload).toHaveBeenCalledTimes(2));
  };

  await post();
  await press(/Edit: .*title and description/);
  fireEvent.changeText(await screen.findByLabelText('Event title'), 'Torch walk');
  await act(async () => arrive());
  await routerIsFree();
  // The form doesn't have the title yet.
  expect(server.sent('CreateOrUpdateLocalEventPost')).toHaveLength(0);
  await press('Update');
  await screen.findByText('Event updated!');
  expect(sentInput()).toMatchObject({ title: 'Torch walk', fullResUUID: 'a', croppedUUID: 'b' });

  screen.unmount();
  await post();
  await press('Close');
  await press('Discard');
  await act(async () => arrive());
  expect(server.sent('CreateOrUpdateLocalEventPost')).toHaveLength(1);
});

test('an address without a house isn’t taken, nor one that was given up', async () => {
  let answer = (_: object) => {};
  jest
    .spyOn(http, 'get')
    .mockImplementation(async (url) =>
      url.includes('autocomplete')
        ? { status: 200, data: { predictions: [{ structured_formatting: { main_text: 'Main St' } }] } }
        : { status: 200, data: await new Promise((resolve) => (answer = resolve)) },
    );
  await open();
  await press(/Add location/);
  const field = await screen.findByPlaceholderText('Search location');
  fireEvent.changeText(field, 'Main');
  await user.press(await screen.findByText('Main St'));
  await act(async () => answer({ results: [findAddress('route', 'locality')] }));
  expect(screen.getByText(/^A full address is required/)).toBeOnTheScreen();

  await user.press(await screen.findByText('Main St'));
  fireEvent.changeText(field, 'Other');
  const whole = ['street_number', 'route', 'locality', 'administrative_area_level_1', 'postal_code'];
  await act(async () => answer({ results: [findAddress(...whole)] }));
  expect(screen.getByRole('button', { name: 'Add location' })).toBeDisabled();
});

test('the text of an event is there again after a phone has ended the app, without what was given up', async () => {
  await open();
  await press(/Add title and description/);
  fireEvent.changeText(await screen.findByLabelText('Event title'), 'Lantern walk');
  fireEvent.changeText(screen.getByLabelText('Event description'), 'We walk.');
  act(() => setAppState('background'));
  screen.unmount();
  setAppState('active');

  await open();
  expect(await screen.findByText('We walk.')).toBeOnTheScreen();
  await press(/Add title and description/);
  fireEvent.changeText(await screen.findByLabelText('Event description'), 'We run.');
  await press('Back');
  await press('Discard');
  await screen.findByText('We walk.');
  act(() => setAppState('background'));
  screen.unmount();
  setAppState('active');

  await open();
  expect(await screen.findByText('We walk.')).toBeOnTheScreen();
  await press('Close');
  await press('Discard');
});
