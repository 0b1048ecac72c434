import { addToPhotoLibrary } from '../photos/photoLibrary.web';
import { pickPhotos } from '../photos/photoPicker.web';
import type { Permission, PermissionService, PermissionStatus } from './permissionService';

type Kind = Permission | 'notifications';

/** How the browser calls what the phone asks for; it needs no permission for the rest. */
const browserNames: Partial<Record<Kind, string>> = {
  'android.permission.ACCESS_FINE_LOCATION': 'geolocation',
  'android.permission.CAMERA': 'camera',
};

/** A browser shows a page only the photos that its user hands over. */
const LIBRARY: Kind = 'android.permission.READ_MEDIA_IMAGES';
const MOST_AT_ONCE = 100;

const askers: Record<string, () => Promise<unknown>> = {
  geolocation: () => new Promise((...settle) => navigator.geolocation.getCurrentPosition(...settle)),
  camera: async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
  },
};

const statuses: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** What the person has decided in the phone's settings, as far as the browser doesn't know it. */
const decided = new Map<Kind, PermissionStatus>();

/** Decides as in the phone's settings; for tests and the development menu. */
export const setPermission = (kind: Kind, status: PermissionStatus): void => {
  decided.set(kind, status);
};

export const resetPermissions = (): void => decided.clear();

const check = async (kind: Kind): Promise<PermissionStatus> => {
  const known = decided.get(kind);
  if (known) return known;
  const name = browserNames[kind];
  if (!name || !globalThis.navigator?.permissions) return 'denied';
  const { state } = await navigator.permissions.query({ name: name as PermissionName });
  return statuses[state];
};

const request = async (kind: Kind): Promise<PermissionStatus> => {
  const status = await check(kind);
  if (status !== 'denied') return status;
  const ask = askers[browserNames[kind] ?? ''];
  if (!ask || !globalThis.navigator?.permissions) {
    const answer = kind === LIBRARY ? 'limited' : 'granted';
    decided.set(kind, answer);
    return answer;
  }
  const isGiven = await ask().then(
    () => true,
    // A computer without a camera asks nobody: the camera's page says that none is there.
    (error) => error.name === 'NotFoundError',
  );
  const answer = await check(kind);
  // Safari says "denied", which may be asked again, even after access was given: what was given counts.
  return isGiven && answer === 'denied' ? 'granted' : answer;
};

export const permissionService: PermissionService = {
  check,
  request,
  // `hasAsked` is always true, as a browser tells before whether it will ask.
  hasAsked: () => true,
  checkMultiple: async (permissions) =>
    Object.fromEntries(
      await Promise.all(permissions.map(async (permission) => [permission, await check(permission)])),
    ),
  checkNotifications: () => check('notifications'),
  requestNotifications: () => request('notifications'),
  checkLocationAccuracy: async () => 'full',
  openLimitedPhotoPicker: async () => {
    const photos = await pickPhotos(MOST_AT_ONCE);
    addToPhotoLibrary(photos.map(({ uri, width, height }) => ({ id: uri, uri, width, height })));
  },
};
