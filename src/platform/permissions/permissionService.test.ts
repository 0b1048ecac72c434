import { TurboModuleRegistry } from 'react-native';
import type { Permission, PermissionStatus } from 'react-native-permissions';
import { setAppState } from '../device/appStateSource.web';

const mockPhone: Partial<Record<Permission, PermissionStatus>> = {};
const mockAnswer = async (permissions: Permission[]) =>
  Object.fromEntries(permissions.map((permission) => [permission, mockPhone[permission] ?? 'denied']));
const mockAsked: Permission[][] = [];

const mockOne = {
  request: async (permission: Permission): Promise<PermissionStatus> => {
    mockAsked.push([permission]);
    return 'denied';
  },
};

jest.mock('react-native-permissions', () => ({
  checkMultiple: mockAnswer,
  request: (permission: Permission) => mockOne.request(permission),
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

const CAMERA = 'android.permission.CAMERA';

/** Android counts refusals: it explains nothing before the first, and asks nobody after the second. */
test.each([
  ['for the first time', 0, 'denied', true],
  ['once more', 1, 'blocked', true],
  ['in vain', 2, 'blocked', false],
] as const)('tells whether somebody was asked %s, though each request leaves the app', async (...row) => {
  const [, refusals, answer, isAsked] = row;
  let count = refusals;
  const shouldShowRequestRationale = async () => count === 1;
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ shouldShowRequestRationale } as never);
  jest.spyOn(mockOne, 'request').mockImplementation(async () => {
    setAppState('background');
    if (count < 2) count += 1;
    setAppState('active');
    return answer;
  });
  expect(await permissionService.request(CAMERA)).toBe(answer);
  expect(permissionService.hasAsked()).toBe(isAsked);
});
