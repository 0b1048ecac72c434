import { randomUUID } from '../device/random';
import type { Bounds, CropOptions, Frame, PhotoFile } from './photoFiles';

const STORE = 'photos';
const LARGEST: Bounds = { width: 2048, height: 2048 };

/** Photos are stored as bytes, as Safari's private windows store no blobs. Older entries are blobs. */
type StoredPhoto = Blob | { type: string; bytes: ArrayBuffer };

const toBlob = (stored: StoredPhoto) =>
  stored instanceof Blob ? stored : new Blob([stored.bytes], { type: stored.type });

const settle = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

function openDatabase() {
  const request = indexedDB.open('lindora-photos', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return settle(request);
}

async function openStore(mode: IDBTransactionMode) {
  database ??= openDatabase();
  return (await database).transaction(STORE, mode).objectStore(STORE);
}

/** Safari ends the connection of a page that has been in the background: only a new one helps. */
const files = (mode: IDBTransactionMode) =>
  openStore(mode).catch(() => {
    database = undefined;
    return openStore(mode);
  });

/** One address for each file while the page lives: photos are told apart by it. */
const addresses = new Map<string, string>();

const keyOf = (uri: string) => [...addresses].find(([, address]) => address === uri)?.[0];

function addressOf(key: string, file: Blob) {
  const address = addresses.get(key) ?? URL.createObjectURL(file);
  addresses.set(key, address);
  return address;
}

async function readPicture(uri: string) {
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error(`The photo can't be read: ${answer.status}`);
  // Photos are read upright, whichever way the camera was held.
  return createImageBitmap(await answer.blob(), { imageOrientation: 'from-image' });
}

/** Draws the picture as a new file. Its own memory, 200 MB for a large photo, is free again right away. */
async function write(
  directory: string,
  picture: ImageBitmap,
  { width, height }: Bounds,
  draw: (canvas: OffscreenCanvasRenderingContext2D) => void,
  bounds = LARGEST,
  format: CropOptions['format'] = 'jpeg',
): Promise<PhotoFile> {
  const scale = Math.min(1, bounds.width / width, bounds.height / height);
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const canvas = new OffscreenCanvas(size.width, size.height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error("This browser can't draw photos");
  context.scale(scale, scale);
  draw(context);
  picture.close();
  const file = await canvas.convertToBlob({ type: `image/${format}`, quality: 0.9 });
  const key = `${directory}/${randomUUID()}`;
  const stored: StoredPhoto = { type: file.type, bytes: await file.arrayBuffer() };
  // Without a store, or room in it, the photo lasts as long as the page.
  await files('readwrite')
    .then((store) => settle(store.put(stored, key)))
    .catch(() => undefined);
  return { uri: addressOf(key, file), ...size };
}

async function removeKeys(range: IDBValidKey | IDBKeyRange) {
  await settle((await files('readwrite')).delete(range));
}

export const photoFiles = {
  async copy(uri: string, directory: string, bounds?: Bounds) {
    const picture = await readPicture(uri);
    return write(directory, picture, picture, (canvas) => canvas.drawImage(picture, 0, 0), bounds);
  },

  isCopy: (uri: string) => keyOf(uri) !== undefined,

  async rotate(uri: string, degrees: number, directory: string) {
    const picture = await readPicture(uri);
    const angle = (degrees * Math.PI) / 180;
    const [sine, cosine] = [Math.abs(Math.sin(angle)), Math.abs(Math.cos(angle))];
    const width = Math.round(picture.width * cosine + picture.height * sine);
    const height = Math.round(picture.width * sine + picture.height * cosine);
    return write(directory, picture, { width, height }, (canvas) => {
      canvas.translate(width / 2, height / 2);
      canvas.rotate(angle);
      canvas.drawImage(picture, -picture.width / 2, -picture.height / 2);
    });
  },

  async crop(
    uri: string,
    { x, y, width, height }: Frame,
    directory: string,
    { resolution, format }: CropOptions = {},
  ) {
    const picture = await readPicture(uri);
    const left = Math.max(0, Math.round(x));
    const top = Math.max(0, Math.round(y));
    const size = {
      width: Math.min(Math.round(width), picture.width - left),
      height: Math.min(Math.round(height), picture.height - top),
    };
    const scale = resolution ? resolution / size.width : 1;
    const scaled = { width: size.width * scale, height: size.height * scale };
    const draw = (canvas: OffscreenCanvasRenderingContext2D) => {
      canvas.scale(scale, scale);
      canvas.drawImage(picture, -left, -top);
    };
    return write(directory, picture, scaled, draw, LARGEST, format);
  },

  async readBase64(uri: string): Promise<string> {
    const file = await (await fetch(uri)).blob();
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(String(reader.result).replace(/^.*,/, ''));
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(file);
    });
  },

  async measure(uri: string): Promise<[width: number, height: number]> {
    const picture = await readPicture(uri);
    const { width, height } = picture;
    picture.close();
    return [width, height];
  },

  async remove(uri: string) {
    const key = keyOf(uri);
    if (key) await removeKeys(key);
  },

  removeAll: (directory: string) => removeKeys(IDBKeyRange.bound(`${directory}/`, `${directory}/\uffff`)),

  /** The address of a file ends with the page: stored is its key. */
  async restore(stored: string) {
    const photo: StoredPhoto | undefined = await settle((await files('readonly')).get(stored));
    return photo ? addressOf(stored, toBlob(photo)) : stored;
  },

  store: (uri: string) => keyOf(uri) ?? uri,
};
