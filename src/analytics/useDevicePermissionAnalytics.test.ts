import { renderHook } from '@testing-library/react-native';
import { permissionService } from '@/platform/permissions/permissionService';
import { resetPermissions, setPermission } from '@/platform/permissions/permissionService.web';
import { useDevicePermissionAnalytics } from './useDevicePermissionAnalytics';

const mockLogEvent = jest.fn();
jest.mock('./logEvent', () => ({ logEvent: (...event: unknown[]) => mockLogEvent(...event) }));

const { logDevicePermissionEvent } = renderHook(useDevicePermissionAnalytics).result.current;
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  jest.restoreAllMocks();
  mockLogEvent.mockClear();
  resetPermissions();
});

test('logs what the person has allowed', async () => {
  setPermission('android.permission.CAMERA', 'granted');
  setPermission('android.permission.READ_MEDIA_IMAGES', 'limited');
  setPermission('notifications', 'blocked');
  logDevicePermissionEvent();
  await settle();
  expect(mockLogEvent).toHaveBeenCalledWith('device_permissions_status', {
    camera: 'GRANTED',
    location: 'DENIED',
    photo_gallery: 'LIMITED',
    storage: 'DENIED',
    notifications: 'BLOCKED',
  });
});

test('stays silent when the phone does', async () => {
  jest.spyOn(permissionService, 'checkMultiple').mockRejectedValue(new Error('no activity'));
  expect(logDevicePermissionEvent).not.toThrow();
  await settle();
  expect(mockLogEvent).not.toHaveBeenCalled();
});
