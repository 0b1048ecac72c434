import { act, fireEvent, screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { LDPhotoUploadProvider } from '@/domain/photos/LDPhotoUploadProvider';
import { openScreen, server } from '@/domain/testing/openScreen';
import { UpdateUserProfileImageDocument } from '@/graphql/generated/account';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import { navigationRef } from '@/navigation/navigationRef';
import { ProfileRoute } from '@/navigation/routes/people';
import { CheckResult } from '@/platform/permissions/permissions';
import type { CameraViewProps } from '@/platform/photos/CameraView';
import { photoFiles } from '@/platform/photos/photoFiles';
import * as photoPicker from '@/platform/photos/photoPicker';
import { ChangeUserProfilePhotoNavigator } from './ChangeUserProfilePhotoNavigator';

const mockTakePicture = jest.fn();
let mockView: CameraViewProps | undefined;
jest.mock('@/platform/photos/CameraView', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    hasFlash: () => false,
    CameraView: (props: CameraViewProps) => {
      mockView = props;
      useImperativeHandle(props.ref, () => ({ takePicture: mockTakePicture }));
      return null;
    },
  };
});

const size = { width: 4, height: 3 };
const upload = jest.fn(async () => undefined);
const removeAll = jest.spyOn(photoFiles, 'removeAll');
const remove = jest.spyOn(photoFiles, 'remove');
const pick = jest.spyOn(photoPicker, 'pickPhotos');
const check = jest.spyOn(PermissionHelper, 'checkPermission');

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
const shownRoute = () => navigationRef.getCurrentRoute()?.name;
const usePhoto = () => screen.queryByRole('button', { name: 'Use photo' });

async function open(params?: object) {
  await openScreen(
    () => (
      <LDPhotoUploadProvider uploader={upload}>
        <ChangeUserProfilePhotoNavigator />
      </LDPhotoUploadProvider>
    ),
    { route: ProfileRoute.ChangeUserProfilePhotoStack, params, user: {} },
  );
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  check.mockResolvedValue(CheckResult.GRANTED);
  removeAll.mockResolvedValue(undefined);
  pick.mockResolvedValue([{ uri: 'file:///picked.jpg', ...size }]);
  mockTakePicture.mockResolvedValue('file:///taken.jpg');
  jest
    .spyOn(photoFiles, 'copy')
    .mockImplementation(async (uri, folder) => ({ uri: `${folder}:${uri}`, ...size }));
  jest.spyOn(photoFiles, 'crop').mockImplementation(async (uri, { width, height }, folder) => ({
    uri: `${folder}:${width}x${height}:${uri}`,
    width,
    height,
  }));
  jest.spyOn(photoFiles, 'isCopy').mockReturnValue(true);
  server.answer(GeneratePhotoUuidsDocument, {
    generateS3PhotoUuids: [{ uuid: 'new', location: 'https://storage.test/new' }],
  });
  server.answer(UpdateUserProfileImageDocument, { setProfilePhoto: true });
});
afterEach(() => jest.useRealTimers());

test('the square of a picked photo becomes the profile photo, at the second try too', async () => {
  await open({ screen: ProfileRoute.ChangeUserProfilePhoto, params: { selectPhotoHelperText: 'Be seen' } });
  expect(screen.getByText('Be seen')).toBeOnTheScreen();
  expect(usePhoto()).not.toBeOnTheScreen();
  await press('Select photo');

  server.answer(UpdateUserProfileImageDocument, () => refusal('UNAVAILABLE'));
  await press('Use photo');
  expect(screen.getByText('Failed to update profile photo')).toBeOnTheScreen();
  expect(shownRoute()).toBe(ProfileRoute.ChangeUserProfilePhoto);

  server.answer(UpdateUserProfileImageDocument, { setProfilePhoto: true });
  const loads = server.sent('GetAuthUser').length;
  await press('Use photo');
  expect(upload).toHaveBeenLastCalledWith(
    'https://storage.test/new',
    expect.stringContaining(':3x3:'),
    'new',
  );
  expect(server.sent('UpdateUserProfileImage').at(-1)?.variables).toEqual({ userId: '7', photoUuid: 'new' });
  expect(server.sent('GetAuthUser')).toHaveLength(loads + 1);
  expect(shownRoute()).toBe('Home');
});

test('leaving the library without a photo gives the choice up, refusing it doesn’t', async () => {
  await open();
  expect(screen.getByText('Change profile photo')).toBeOnTheScreen();
  await press('Select photo');
  check.mockResolvedValue(CheckResult.DENIED);
  jest.spyOn(PermissionHelper, 'checkAndRequestPermission').mockResolvedValue(CheckResult.DENIED);
  await press('Select photo');
  expect(usePhoto()).toBeOnTheScreen();

  check.mockResolvedValue(CheckResult.LIMITED);
  pick.mockResolvedValue([]);
  await press('Select photo');
  expect(usePhoto()).not.toBeOnTheScreen();
});

test('who closes the flow while the photo is being sent keeps the old one', async () => {
  let arrive = () => {};
  upload.mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = () => resolve(undefined);
    }),
  );
  await open();
  await press('Select photo');
  await press('Use photo');
  await press('Close');
  expect(shownRoute()).toBe('Home');
  arrive();
  await wait();
  expect(server.sent('UpdateUserProfileImage')).toEqual([]);
});

test('a taken photo is shown before it is used, and a camera that fails says why', async () => {
  await open({ screen: ProfileRoute.TakeUserProfilePhoto, initial: false });
  const shutter = () => screen.getByRole('button', { name: 'Take photo' });
  expect(mockView?.position).toBe('front');
  expect(shutter()).toBeDisabled();
  act(() => mockView?.onReady());

  mockTakePicture.mockRejectedValueOnce(new Error('The lens is covered'));
  await press('Take photo');
  expect(screen.getByText('The lens is covered')).toBeOnTheScreen();
  expect(removeAll).toHaveBeenLastCalledWith('profile-image');

  await press('Switch camera');
  act(() => mockView?.onMissing?.());
  expect(screen.getByText('This camera isn’t available.')).toBeOnTheScreen();
  expect(shutter()).toBeDisabled();
  await press('Switch camera');

  removeAll.mockClear();
  await press('Take photo');
  expect(shownRoute()).toBe(ProfileRoute.ChangeUserProfilePhoto);
  expect(usePhoto()).toBeOnTheScreen();
  // The square lies elsewhere.
  expect(removeAll.mock.calls).toEqual([['profile-image']]);
  // What the camera has written would fill the phone.
  expect(remove.mock.calls).toEqual([['file:///taken.jpg']]);
});
