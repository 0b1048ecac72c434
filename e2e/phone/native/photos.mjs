/** The phone's photos, its camera, and what the packages make of pictures. */
import { answers } from './answers.mjs';
import { createEmitter } from './emitter.mjs';
import { later } from './engine.mjs';
import { fire, watch } from './fabric.mjs';
import { readPhoto, writeToCache } from './files.mjs';
import { openForm } from './foreground.mjs';
import { isGranted } from './permissions.mjs';
import { SharedObject } from './sharedObject.mjs';

const { host } = globalThis;
const isAndroid = host.os === 'android';

const taken = { width: 4000, height: 3000 };

/** The newest comes first. */
const library = Array.from({ length: 5 }, (_, index) => {
  const name = `IMG_000${5 - index}`;
  const id = isAndroid ? `100000003${5 - index}` : `${host.randomUUID().toUpperCase()}/L0/001`;
  return {
    ...taken,
    id,
    filename: `${name}.jpg`,
    uri: isAndroid ? `file:///storage/emulated/0/DCIM/Camera/${name}.jpg` : `ph://${id}`,
    mediaType: 'photo',
  };
});
const mayReadLibrary = () =>
  isGranted(isAndroid ? 'android.permission.READ_MEDIA_IMAGES' : 'ios.permission.PHOTO_LIBRARY');

const requireLibrary = () => {
  if (!mayReadLibrary()) throw new Error('Missing MEDIA_LIBRARY permissions.');
};

const find = (id) => library.find((photo) => photo.id === id);

const fileOf = ({ filename }) => `file:///var/mobile/Media/DCIM/100APPLE/${filename}`;
const contentOf = ({ id }) => `content://media/external/images/media/${id}`;

const asConstants = (names) => Object.fromEntries(names.map((name) => [name, name]));

const ExpoMediaLibrary = answers({
  ...createEmitter(),
  MediaType: asConstants(['audio', 'photo', 'video', 'unknown', 'all']),
  SortBy: asConstants([
    'default',
    'creationTime',
    'modificationTime',
    'mediaType',
    'width',
    'height',
    'duration',
  ]),
  getAssetsAsync: async ({ first, after }) => {
    requireLibrary();
    const start = after ? library.findIndex(({ id }) => id === after) + 1 : 0;
    const assets = library.slice(start, start + first);
    const hasNextPage = start + first < library.length;
    return { assets, endCursor: assets.at(-1)?.id ?? '', hasNextPage, totalCount: library.length };
  },
  getAlbumsAsync: async () => {
    requireLibrary();
    return [];
  },
  getAssetInfoAsync: async (id) => {
    requireLibrary();
    if (!isAndroid) return { ...find(id), localUri: fileOf(find(id)) };
    if (!isGranted('android.permission.ACCESS_MEDIA_LOCATION')) {
      throw new Error('Cannot access ExifInterface because of missing ACCESS_MEDIA_LOCATION permission');
    }
    return [{ ...find(id), localUri: find(id).uri }];
  },
  getAssetContentUriAsync: async (id) => {
    requireLibrary();
    return contentOf(find(id));
  },
});

/** The picture that an address stands for, if the app may read it. */
const readPicture = (uri) => {
  const addresses = (photo) => [photo.uri, isAndroid ? contentOf(photo) : fileOf(photo)];
  const photo = readPhoto(uri) ?? (mayReadLibrary() && library.find((one) => addresses(one).includes(uri)));
  if (!photo?.width) throw new Error(`Failed to load the image: ${uri}`);
  return photo;
};

/** Where the file is gone, people see an empty box. */
watch('ViewManagerAdapter_ExpoImage', (view) => {
  const [{ uri = '' } = {}] = view.props.source ?? [];
  if (view.family.address === uri) return;
  view.family.address = uri;
  try {
    if (/^(file|ph|content):/.test(uri)) readPicture(uri);
  } catch (error) {
    host.report('A picture that is not there', error.message);
  }
});

class Image extends SharedObject {
  constructor({ width, height }) {
    super();
    Object.assign(this, { width, height });
  }
  async saveAsync({ format = 'jpeg' }) {
    const { width, height } = this;
    return { uri: writeToCache('ImageManipulator', { width, height, format }, format), width, height };
  }
}

const fit = ({ width, height }, { maxWidth = Infinity, maxHeight = Infinity }) => {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
};

const ExpoImage = answers({
  Image,
  ViewPrototypes: undefined,
  loadAsync: async ({ uri }, options) => new Image(fit(readPicture(uri), options ?? {})),
});

class Context extends SharedObject {
  constructor(source) {
    super();
    this.source = source;
    this.steps = [];
  }
  add(step) {
    this.steps.push(step);
    return this;
  }
  resize({ width, height }) {
    return this.add((size) => ({
      width: width ?? Math.round((size.width * height) / size.height),
      height: height ?? Math.round((size.height * width) / size.width),
    }));
  }
  rotate(degrees) {
    const [sine, cosine] = [Math.sin, Math.cos].map((of) => Math.abs(of((degrees * Math.PI) / 180)));
    return this.add(({ width, height }) => ({
      width: Math.round(width * cosine + height * sine),
      height: Math.round(width * sine + height * cosine),
    }));
  }
  crop({ originX, originY, width, height }) {
    return this.add((size) => {
      const isInside = originX + width <= size.width && originY + height <= size.height;
      if (!isInside || width < 1 || height < 1) throw new Error('Invalid crop options has been passed');
      return { width, height };
    });
  }
  async renderAsync() {
    if (this.source.isReleased) throw new Error('Cannot use shared object that was already released');
    return new Image(this.steps.reduce((size, change) => change(size), this.source));
  }
}

/** The system's own picker needs no permission, and hands over copies. */
const ExponentImagePicker = answers({
  launchImageLibraryAsync: async () => {
    if (!(await openForm('Which photo?'))) return { canceled: true, assets: null };
    const [{ id, filename }] = library;
    const uri = writeToCache('ImagePicker', taken, 'jpeg');
    const file = { fileName: filename, fileSize: 2_000_000, mimeType: 'image/jpeg' };
    return { canceled: false, assets: [{ ...taken, ...file, uri, assetId: id, type: 'image' }] };
  },
});

const ExpoImageManipulator = answers({
  manipulate: (source) => new Context(typeof source === 'string' ? readPicture(source) : source),
});

/** It is there as soon as the person lets the app use it. */
watch('ViewManagerAdapter_ExpoCamera', (view) => {
  if (view.family.isReady || !mayUseCamera()) return;
  view.family.isReady = true;
  later(fire, 50, view, 'topCameraReady');
});

const mayUseCamera = () => isGranted(isAndroid ? 'android.permission.CAMERA' : 'ios.permission.CAMERA');

const ExpoCamera = answers({
  ...createEmitter(),
  ViewPrototypes: {
    ExpoCamera: {
      takePicture: async () => {
        if (!mayUseCamera()) throw new Error('Camera permission not granted');
        return { uri: writeToCache('Camera', taken), ...taken };
      },
    },
  },
});

export const photos = { ExpoCamera, ExpoImage, ExpoImageManipulator, ExpoMediaLibrary, ExponentImagePicker };

/** What the app may hear from the camera's view. */
export const cameraEvents = { topCameraReady: { registrationName: 'onCameraReady' } };
