import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { openScreen } from '@/domain/testing/openScreen';
import { setAppState } from '@/platform/device/appStateSource.web';
import { permissionService } from '@/platform/permissions/permissionService';
import { CheckResult } from '@/platform/permissions/permissions';
import { type LibraryPhoto, photoLibrary } from '@/platform/photos/photoLibrary';
import { LDImagePicker } from './LDImagePicker';

const photo = (id: string): LibraryPhoto => ({ id, uri: `file:///${id}.jpg`, width: 4, height: 3 });
const page = (ids: string[], endCursor = '') => ({
  photos: ids.map(photo),
  endCursor,
  hasNextPage: endCursor !== '',
  totalCount: 20,
});

const getPhotos = jest.spyOn(photoLibrary, 'getPhotos');
const ask = jest.spyOn(PermissionHelper, 'checkAndRequestPermission');
const handlers = { onImagePickerItemPressed: jest.fn(), onCancel: jest.fn(), onTakePhotoClicked: jest.fn() };

const wait = () => act(() => jest.advanceTimersByTimeAsync(500));

async function open(selected: string[] = []) {
  await openScreen(() => <LDImagePicker {...handlers} selectedPhotos={selected.map(photo)} />);
  await wait();
}

const cell = (number: number) => screen.getByRole('button', { name: `Photo ${number}` });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  getPhotos.mockResolvedValue(page(['a', 'b', 'c']));
});
afterEach(() => jest.useRealTimers());

test('numbers the chosen photos in their order, and tells which one is pressed', async () => {
  await open(['c', 'a']);
  expect(getPhotos).toHaveBeenCalledWith({ first: 12, after: undefined, albumId: undefined });
  expect(within(cell(3)).getByText('1')).toBeOnTheScreen();
  expect(within(cell(1)).getByText('2')).toBeOnTheScreen();
  expect(cell(2)).not.toBeSelected();
  fireEvent.press(cell(2));
  expect(handlers.onImagePickerItemPressed).toHaveBeenCalledWith(photo('b'));
});

test('takes a photo only with the camera allowed', async () => {
  await open();
  ask.mockResolvedValueOnce(CheckResult.DENIED).mockResolvedValueOnce(CheckResult.GRANTED);
  for (const calls of [0, 1]) {
    fireEvent.press(screen.getByText('Take photo'));
    await wait();
    expect(handlers.onTakePhotoClicked).toHaveBeenCalledTimes(calls);
  }
});

test('photos that can’t be read can be asked for again', async () => {
  getPhotos.mockRejectedValueOnce(new Error('No permission'));
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await wait();
  expect(cell(3)).toBeOnTheScreen();
});

test('shows what was photographed meanwhile', async () => {
  await open();
  getPhotos.mockResolvedValue(page(['new', 'a', 'b', 'c']));
  act(() => setAppState('background'));
  act(() => setAppState('active'));
  await wait();
  fireEvent.press(cell(1));
  expect(handlers.onImagePickerItemPressed).toHaveBeenCalledWith(photo('new'));
});

test.each([
  ['at once', 550],
  ['late', 2000],
])('who leaves the app while older photos load finds new and older ones, answered %s', async (_, time) => {
  const answerIn = (milliseconds: number, answer: ReturnType<typeof page>) =>
    getPhotos.mockImplementationOnce(async () => {
      await new Promise((resolve) => setTimeout(resolve, milliseconds));
      return answer;
    });
  getPhotos.mockResolvedValueOnce(page(['a', 'b'], 'b')).mockResolvedValue(page(['old']));
  answerIn(1000, page(['old']));
  answerIn(time, page(['new', 'a'], 'a'));
  await open();
  act(() => setAppState('background'));
  act(() => setAppState('active'));
  // In short steps, as the list draws only between them.
  for (let waited = 0; waited < 4000; waited += 50) await act(() => jest.advanceTimersByTimeAsync(50));
  fireEvent.press(cell(1));
  expect(handlers.onImagePickerItemPressed).toHaveBeenCalledWith(photo('new'));
  expect(cell(3)).toBeOnTheScreen();
});

test('who shares only some photos can change that until all are allowed', async () => {
  const check = jest.spyOn(PermissionHelper, 'checkPermission').mockResolvedValue(CheckResult.LIMITED);
  const choose = jest.spyOn(permissionService, 'openLimitedPhotoPicker').mockResolvedValue();
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'Manage' }));
  await wait();
  fireEvent.press(screen.getByText('Choose more photos'));
  await wait();
  expect(choose).toHaveBeenCalledTimes(1);

  check.mockResolvedValue(CheckResult.GRANTED);
  act(() => setAppState('background'));
  act(() => setAppState('active'));
  await wait();
  expect(screen.queryByRole('button', { name: 'Manage' })).not.toBeOnTheScreen();
});

test('an album takes the place of the newest photos, also one after many without photos', async () => {
  const getAlbums = jest.spyOn(photoLibrary, 'getAlbums');
  const album = { id: '7', title: 'Holidays', coverPhotoUri: 'file:///h.jpg', numberOfPhotos: 1 };
  const pages = [[], [], [album]];
  getAlbums.mockImplementation(async (_, end) => {
    const index = Math.floor(end / 10);
    return { albums: pages[index] ?? [], hasNextPage: index < pages.length - 1 };
  });
  await open();
  fireEvent.press(screen.getByText('More albums'));
  await wait();
  fireEvent(screen.getByText('Select album'), 'endReached');
  await wait();
  getPhotos.mockResolvedValue(page(['h']));
  fireEvent.press(screen.getByText('Holidays'));
  await wait();
  expect(getPhotos).toHaveBeenLastCalledWith({ first: 12, after: undefined, albumId: '7' });
  expect(screen.getByText('Holidays')).toBeOnTheScreen();
  expect(screen.queryByText('Select album')).not.toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Photo 2' })).not.toBeOnTheScreen();
});

test('albums that got lost wait until somebody asks for them again', async () => {
  const album = (id: string) => ({ id, title: `Album ${id}`, coverPhotoUri: '', numberOfPhotos: 1 });
  const getAlbums = jest.spyOn(photoLibrary, 'getAlbums').mockClear();
  getAlbums.mockResolvedValueOnce({ albums: [album('1')], hasNextPage: true });
  getAlbums.mockRejectedValueOnce(new Error('Busy'));
  getAlbums.mockResolvedValueOnce({ albums: [album('2')], hasNextPage: false });
  await open();
  fireEvent.press(screen.getByText('More albums'));
  await wait();
  // The list reports its end whenever its height changes, as by the notice about what got lost.
  for (const _ of [1, 2]) {
    fireEvent(screen.getByText('Select album'), 'endReached');
    await wait();
  }
  expect(getAlbums).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await wait();
  expect(screen.getByText('Album 1')).toBeOnTheScreen();
  expect(screen.getByText('Album 2')).toBeOnTheScreen();
});
