import { permissionService } from './permissionService';
import {
  CheckResult,
  checkMultiplePermissions,
  checkNotificationPermission,
  LDPermission,
  PermissionProvider,
} from './permissions';

const mockPhone = { OS: 'android', apiLevel: 33 };
jest.mock('../device/os', () => ({
  get OS() {
    return mockPhone.OS;
  },
  get apiLevel() {
    return mockPhone.apiLevel;
  },
}));

const { Calendar, Camera, LocationPost, LocationSearch, Notification, PhotoGallery, Storage } = LDPermission;

const check = jest.spyOn(permissionService, 'check');
const checkMultiple = jest.spyOn(permissionService, 'checkMultiple');
const checkNotifications = jest.spyOn(permissionService, 'checkNotifications');

beforeEach(() => {
  jest.clearAllMocks();
  check.mockResolvedValue('granted');
  checkMultiple.mockImplementation(async (permissions) =>
    Object.fromEntries(permissions.map((permission) => [permission, 'limited'])),
  );
  checkNotifications.mockResolvedValue('denied');
});

test.each([
  ['android', 33, PhotoGallery, 'android.permission.READ_MEDIA_IMAGES'],
  ['android', 32, PhotoGallery, 'android.permission.READ_EXTERNAL_STORAGE'],
  ['android', 32, Storage, 'android.permission.WRITE_EXTERNAL_STORAGE'],
  ['ios', 0, PhotoGallery, 'ios.permission.PHOTO_LIBRARY'],
  ['ios', 0, LocationSearch, 'ios.permission.LOCATION_WHEN_IN_USE'],
])('on %s %d, %s is %s', async (OS, apiLevel, kind, permission) => {
  Object.assign(mockPhone, { OS, apiLevel });
  await expect(PermissionProvider.checkPermission(kind)).resolves.toBe(CheckResult.GRANTED);
  expect(check).toHaveBeenCalledWith(permission);
});

test.each([
  ['android', 32, CheckResult.BLOCKED],
  ['android', 33, CheckResult.DENIED],
  ['ios', 0, CheckResult.DENIED],
])('denied notifications on %s %d are %s', async (OS, apiLevel, result) => {
  Object.assign(mockPhone, { OS, apiLevel });
  await expect(checkNotificationPermission()).resolves.toBe(result);
  await expect(PermissionProvider.checkPermission(Notification)).resolves.toBe(CheckResult.DENIED);
});

test('an old phone can still be asked for its camera', async () => {
  Object.assign(mockPhone, { OS: 'android', apiLevel: 31 });
  check.mockResolvedValue('denied');
  await expect(PermissionProvider.checkPermission(Camera)).resolves.toBe(CheckResult.DENIED);
});

test("several permissions are read at once, each of the phone's own only once", async () => {
  const { LIMITED } = CheckResult;
  Object.assign(mockPhone, { OS: 'android', apiLevel: 33 });
  await expect(checkMultiplePermissions([Camera, Notification, Calendar])).resolves.toEqual({
    [Camera]: LIMITED,
  });
  await expect(checkMultiplePermissions([LocationPost, LocationSearch])).resolves.toEqual({
    [LDPermission.Location]: LIMITED,
  });
  expect(checkMultiple).toHaveBeenLastCalledWith(['android.permission.ACCESS_FINE_LOCATION']);

  Object.assign(mockPhone, { OS: 'ios', apiLevel: 0 });
  await expect(checkMultiplePermissions([PhotoGallery])).resolves.toEqual({
    [PhotoGallery]: LIMITED,
    [Storage]: LIMITED,
  });
});

test("a phone that can't answer rejects", async () => {
  check.mockRejectedValue(new Error('no activity'));
  await expect(PermissionProvider.checkPermission(Camera)).rejects.toThrow('no activity');
});
