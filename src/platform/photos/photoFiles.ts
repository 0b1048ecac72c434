import { Directory, File, Paths } from 'expo-file-system';
import { Image, type ImageRef } from 'expo-image';
import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import { OS } from '../device/os';
import { randomUUID } from '../device/random';

export interface PhotoFile {
  uri: string;
  /** Of the upright picture, in pixels. */
  width: number;
  height: number;
}

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Bounds = Pick<Frame, 'width' | 'height'>;

export interface CropOptions {
  /** How wide the new file is, in pixels; else as wide as the frame. */
  resolution?: number;
  format?: 'jpeg' | 'png';
}

/** Largest photo, scaled while the file is read: one of 50 megapixels would fill the memory. */
const LARGEST: Bounds = { width: 2048, height: 2048 };

const read = (uri: string, { width, height } = LARGEST) =>
  Image.loadAsync({ uri }, { maxWidth: width, maxHeight: height });

const documents = () => Paths.document.uri.replace(/\/$/, '');

const folder = (name: string) => new Directory(Paths.document, name);

/** Android opens a moving picture as a film, which can't be drawn on: its file gives the first frame. */
function edit(picture: ImageRef, uri: string) {
  try {
    return ImageManipulator.manipulate(picture);
  } catch {
    return ImageManipulator.manipulate(uri);
  }
}

const formats = {
  jpeg: { format: SaveFormat.JPEG, ending: 'jpg' },
  png: { format: SaveFormat.PNG, ending: 'png' },
};

async function write(
  uri: string,
  directory: string,
  change?: (context: ImageManipulatorContext) => void,
  bounds?: Bounds,
  { format, ending } = formats.jpeg,
) {
  const picture = await read(uri, bounds);
  const context = edit(picture, uri);
  change?.(context);
  const result = await context.renderAsync();
  const saved = await result.saveAsync({ format, compress: 0.9 });
  for (const shared of [picture, context, result]) shared.release();

  folder(directory).create({ idempotent: true, intermediates: true });
  const file = new File(folder(directory), `${randomUUID()}.${ending}`);
  // At once: Android forgets files that nothing holds while they wait for their turn, and would refuse to move them.
  new File(saved.uri).moveSync(file);
  return { uri: file.uri, width: saved.width, height: saved.height };
}

const clamp = (value: number, most: number) => Math.min(Math.max(Math.round(value), 0), most);

/** The app's own copies of photos, in a folder for each purpose. */
export const photoFiles = {
  /** Copies a photo: upright, as JPEG, and no larger than anybody needs. */
  copy: (uri: string, directory: string, bounds?: Bounds): Promise<PhotoFile> =>
    write(uri, directory, undefined, bounds),
  /** Whether the file is one of the app's own copies. */
  isCopy: (uri: string): boolean => uri.startsWith(documents()),

  /** Rotates a photo by any angle, clockwise. */
  rotate: (uri: string, degrees: number, directory: string): Promise<PhotoFile> =>
    write(uri, directory, (context) => context.rotate(degrees)),

  async crop(
    uri: string,
    frame: Frame,
    directory: string,
    { resolution, format = 'jpeg' }: CropOptions = {},
  ): Promise<PhotoFile> {
    const [width, height] = await photoFiles.measure(uri);
    const originX = clamp(frame.x, width - 1);
    const originY = clamp(frame.y, height - 1);
    const change = (context: ImageManipulatorContext) => {
      context.crop({
        originX,
        originY,
        width: clamp(frame.width, width - originX),
        height: clamp(frame.height, height - originY),
      });
      if (resolution) context.resize({ width: resolution });
    };
    return write(uri, directory, change, undefined, formats[format]);
  },

  readBase64: async (uri: string): Promise<string> => new File(uri).base64Sync(),

  async measure(uri: string): Promise<[width: number, height: number]> {
    const picture = await read(uri);
    const size: [number, number] = [picture.width, picture.height];
    picture.release();
    return size;
  },

  async remove(uri: string) {
    const file = new File(uri);
    if (file.exists) file.delete();
  },

  async removeAll(directory: string) {
    if (folder(directory).exists) folder(directory).delete();
  },

  /** iOS moves the app's folders with each update: what is stored is the place within them. */
  store: (uri: string) => (OS === 'ios' && uri.startsWith(documents()) ? uri.slice(documents().length) : uri),
  /** The address now of a photo that was stored. */
  restore: async (stored: string) => (stored.startsWith('/') ? documents() + stored : stored),
};
