import { screen, userEvent } from '@testing-library/react-native';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { openScreen } from '@/domain/testing/openScreen';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ImageSearchRoute } from '@/navigation/routes/search';
import { CheckResult } from '@/platform/permissions/permissions';
import { photoFiles } from '@/platform/photos/photoFiles';
import * as photoPicker from '@/platform/photos/photoPicker';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { ImageSearchScreen } from './ImageSearchScreen';

const user = userEvent.setup();
const log = jest.spyOn(firebaseAnalytics, 'logEvent');

const remove = jest.spyOn(photoFiles, 'remove').mockResolvedValue();

const open = () =>
  openScreen(ImageSearchScreen, {
    route: ImageSearchRoute.ImageSearch,
    params: { searchId: 'search-1' },
    leadsTo: [CoreRoute.RootBottomTab, LDNavigableRoute.ErrorDialog],
  });

const pickPhoto = async () => user.press(await screen.findByRole('button', { name: 'Open camera roll' }));

const logged = () =>
  log.mock.calls.flatMap(([name, event]) =>
    name === 'image_search_ui_event' ? `${event?.element_name} ${event?.search_id}` : [],
  );

beforeEach(() => {
  log.mockClear();
  remove.mockClear();
  jest.spyOn(PermissionHelper, 'checkPermission').mockResolvedValue(CheckResult.GRANTED);
  jest
    .spyOn(photoPicker, 'pickPhotos')
    .mockResolvedValue([{ uri: 'file:///chair.jpg', width: 400, height: 300 }]);
  jest.spyOn(photoFiles, 'copy').mockResolvedValue({ uri: 'file:///copy.jpg', width: 400, height: 300 });
  jest
    .spyOn(photoFiles, 'crop')
    .mockImplementation(async (uri, { width, height }, _folder, { resolution, format } = {}) => ({
      uri: `${uri} ${width}x${height}${resolution ? ` at ${resolution} as ${format}` : ''}`,
      width,
      height,
    }));
  jest.spyOn(photoFiles, 'readBase64').mockImplementation(async (uri) => uri);
});

test('searches with a small picture of the middle of the photo', async () => {
  await open();
  await pickPhoto();
  const results = await screen.findByText(/^RootBottomTab/);
  expect(results).toHaveTextContent(
    /"IMAGE_BINARY_BASE64":"file:\/\/\/copy.jpg 300x300 300x300 at 256 as png","userSearchId":"search-1"/,
  );
  expect(logged()).toEqual(['CameraRollPhoto search-1']);
  // Nothing of it stays on the phone.
  expect(remove.mock.calls.flat()).toEqual([
    'file:///copy.jpg',
    'file:///copy.jpg 300x300',
    'file:///copy.jpg 300x300 300x300 at 256 as png',
  ]);
});

test('says that a photo can’t be read, and stays for another one', async () => {
  jest.spyOn(photoFiles, 'readBase64').mockRejectedValue(new Error('Full disk'));
  await open();
  await pickPhoto();
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.ErrorDialog}`))).toBeOnTheScreen();
});
