import type { Permission, PermissionStatus } from 'react-native-permissions';

const mockPhone: Partial<Record<Permission, PermissionStatus>> = {};
const mockAnswer = async (permissions: Permission[]) =>
  Object.fromEntries(permissions.map((permission) => [permission, mockPhone[permission] ?? 'denied']));
const mockAsked: Permission[][] = [];

jest.mock('react-native-permissions', () => ({
  checkMultiple: mockAnswer,
  request: async (permission: Permission) => {
    mockAsked.push([permission]);
    return 'denied';
  },
  requestMultiple: (permissions: Permission[]) => {
    mockAsked.push(permissions);
    return mockAnswer(permissions);
  },
}));

// The phone's own file; tests otherwise get the browser's.
const { permissionService } =
  jest.requireActual<typeof import('./permissionService')>('./permissionService.ts');

const EXACT = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH = 'android.permission.ACCESS_COARSE_LOCATION';
const PHOTOS = 'android.permission.READ_MEDIA_IMAGES';
const CHOSEN = 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED';

test.each([
  [EXACT, ROUGH, 'denied', 'denied', 'denied'],
  [EXACT, ROUGH, 'denied', 'granted', 'granted'],
  [EXACT, ROUGH, 'granted', 'granted', 'granted'],
  [PHOTOS, CHOSEN, 'denied', 'granted', 'limited'],
  [PHOTOS, CHOSEN, 'blocked', 'denied', 'blocked'],
] as const)('%s is asked for together with %s: %s and %s mean %s', async (...row) => {
  const [permission, companion, status, companionStatus, meaning] = row;
  Object.assign(mockPhone, { [permission]: status, [companion]: companionStatus });
  expect(await permissionService.check(permission)).toBe(meaning);
  expect(await permissionService.request(permission)).toBe(meaning);
  expect(mockAsked.at(-1)).toEqual([permission, companion]);
});

test('Android is asked for all photos once more by people who have shared only some', async () => {
  Object.assign(mockPhone, { [PHOTOS]: 'denied', [CHOSEN]: 'granted' });
  await permissionService.openLimitedPhotoPicker();
  expect(mockAsked.at(-1)).toEqual([PHOTOS]);
});
