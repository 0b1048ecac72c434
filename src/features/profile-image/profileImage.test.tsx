import { act, fireEvent, screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { LDPhotoUploadProvider } from '@/domain/photos/LDPhotoUploadProvider';
import { openScreen, server } from '@/domain/testing/openScreen';
import { UpdateUserProfileImageDocument } from '@/graphql/generated/account';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import { LdCertaloStatus } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { CheckResult } from '@/platform/permissions/permissions';
import { photoFiles } from '@/platform/photos/photoFiles';
import { photoLibrary } from '@/platform/photos/photoLibrary';
import { LDProfileImageSelectionStackNavigator } from './LDProfileImageSelectionStackNavigator';

const size = { width: 4, height: 3 };
const upload = jest.fn(async () => undefined);
const removeAll = jest.spyOn(photoFiles, 'removeAll');
const ask = jest.spyOn(PermissionHelper, 'checkAndRequestPermission');

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
const shownRoute = () => navigationRef.getCurrentRoute()?.name;
const sent = () => server.sent('UpdateUserProfileImage').map(({ variables }) => variables);

const complete = {
  profile: {
    isPhoneNumberVerified: true,
    isEmailVerified: true,
    certaloVerificationStatus: LdCertaloStatus.CertaloVerified,
  },
  account: { facebookId: 'sam' },
};

async function open(user: object = complete) {
  await openScreen(
    () => (
      <LDPhotoUploadProvider uploader={upload}>
        <LDProfileImageSelectionStackNavigator />
      </LDPhotoUploadProvider>
    ),
    {
      route: LDNavigableRoute.ProfileImageStack,
      user,
      leadsTo: [LDNavigableRoute.ErrorDialog, AccountVerificationRoute.AccountVerificationStatus],
    },
  );
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  ask.mockResolvedValue(CheckResult.GRANTED);
  removeAll.mockResolvedValue(undefined);
  jest.spyOn(photoLibrary, 'getPhotos').mockResolvedValue({
    photos: [{ id: 'a', uri: 'file:///preview.jpg', ...size }],
    endCursor: '',
    hasNextPage: false,
    totalCount: 1,
  });
  jest.spyOn(photoLibrary, 'getFile').mockImplementation(async (id) => `file:///library/${id}.jpg`);
  jest
    .spyOn(photoFiles, 'copy')
    .mockImplementation(async (uri, folder) => ({ uri: `${folder}:${uri}`, ...size }));
  jest.spyOn(photoFiles, 'isCopy').mockReturnValue(true);
  server.answer(GeneratePhotoUuidsDocument, {
    generateS3PhotoUuids: [{ uuid: 'new', location: 'https://storage.test/new' }],
  });
  server.answer(UpdateUserProfileImageDocument, { setProfilePhoto: true });
});
afterEach(() => jest.useRealTimers());

test('a photo of the library becomes the profile photo, at the second try too', async () => {
  await open();
  expect(screen.queryByRole('button', { name: 'Use this photo' })).not.toBeOnTheScreen();
  await press('Select a photo');
  await press('Photo 1');
  expect(shownRoute()).toBe(LDNavigableRoute.ProfileImageSelect);

  server.answer(UpdateUserProfileImageDocument, () => refusal('UNAVAILABLE'));
  await press('Use this photo');
  expect(shownRoute()).toBe(LDNavigableRoute.ErrorDialog);
  act(() => navigationRef.goBack());
  await wait();
  expect(removeAll).not.toHaveBeenCalled();

  server.answer(UpdateUserProfileImageDocument, { setProfilePhoto: true });
  const loads = server.sent('GetAuthUser').length;
  await press('Use this photo');
  expect(upload).toHaveBeenLastCalledWith(
    'https://storage.test/new',
    'profile-image:file:///library/a.jpg',
    'new',
  );
  expect(sent().at(-1)).toEqual({ userId: '7', photoUuid: 'new' });
  expect(server.sent('GetAuthUser')).toHaveLength(loads + 1);
  expect(shownRoute()).toBe('Home');
  expect(removeAll).toHaveBeenCalledWith('profile-image');
});

test('who still verifies their account sees how far they are', async () => {
  await open({});
  await press('Select a photo');
  await press('Photo 1');
  await press('Use this photo');
  expect(screen.getByText(/AccountVerificationStatus.*"type":"photo","status":"verified"/)).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  await wait();
  expect(shownRoute()).toBe('Home');
});

test('nothing opens without permission, and a cancelled choice changes nothing', async () => {
  await open();
  ask.mockResolvedValue(CheckResult.DENIED);
  await press('Take a photo');
  await press('Select a photo');
  expect(shownRoute()).toBe(LDNavigableRoute.ProfileImageSelect);
  await press('Cancel');
  expect(shownRoute()).toBe('Home');
  expect(sent()).toEqual([]);
});
