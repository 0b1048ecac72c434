import sharp from 'sharp';
import { refusal } from '../errors';
import { text } from '../http/respond';
import type { BackendModule } from '../module';
import { drawPicture, type PictureSize } from './drawPicture';
import { readUploadedPicture } from './pictureAddress';
import { PictureCache } from './pictureCache';
import { readPictureName } from './pictureName';
import { type Photo, uploads } from './uploads';

const SMALLEST = 16;
const LARGEST = 1600;
const USUAL = 400;
const LARGEST_UPLOAD = 12_000_000;
const MOST_SLOTS = 24;

const cache = new PictureCache();

export const picturesModule: BackendModule = {
  name: 'pictures',
  resolvers: {
    Mutation: {
      generateS3PhotoUuids: (_, { numberOfPhotos }, context) => {
        const { id } = context.requireUser();
        if (numberOfPhotos < 1 || numberOfPhotos > MOST_SLOTS) {
          throw refusal({
            code: 'TOO_MANY_PHOTOS',
            title: 'Too many photos',
            message: `You can add up to ${MOST_SLOTS} photos at a time.`,
          });
        }
        return Array.from({ length: numberOfPhotos }, () => {
          const { uuid, ticket } = uploads(context.world).reserve(id);
          return { uuid, location: `${context.origin}/uploads/${uuid}?ticket=${ticket}` };
        });
      },
    },
  },
  routes: [
    {
      method: 'PUT',
      path: '/uploads/:uuid',
      maxBytes: LARGEST_UPLOAD,
      handle: async (request, { uuid = '' }, { world }) => {
        const ticket = new URL(request.url).searchParams.get('ticket') ?? '';
        const failure = await uploads(world).store(uuid, ticket, Buffer.from(await request.arrayBuffer()));
        return failure ? text(failure, failure === 'not a photo' ? 415 : 403) : text('stored');
      },
    },
    {
      method: 'GET',
      path: '/images/:name',
      handle: async (request, { name = '' }, { world }) => {
        const size = readSize(new URL(request.url).searchParams);
        const photo = uploads(world).find(readUploadedPicture(name) ?? '');
        const scene = readPictureName(name);
        const draw = photo ? () => cutPhoto(photo, size) : scene && (() => drawPicture(scene, size));
        if (!draw) return text('There is no such picture.', 404);
        const picture = await cache.get(`${name} ${size.width} ${size.height}`, draw);
        return new Response(new Uint8Array(picture), {
          headers: { 'content-type': 'image/webp', 'cache-control': 'public, max-age=31536000, immutable' },
        });
      },
    },
  ],
};

/** Picture size from the query: one side alone means a square. */
function readSize(query: URLSearchParams): PictureSize {
  const width = Number(query.get('w') ?? query.get('h') ?? USUAL);
  const height = Number(query.get('h') ?? width);
  return { width: clamp(width), height: clamp(height) };
}

const clamp = (side: number) => Math.round(Math.min(LARGEST, Math.max(SMALLEST, side || USUAL)));

const cutPhoto = ({ data }: Photo, size: PictureSize) =>
  sharp(data)
    .resize({ ...size, fit: 'cover' })
    .webp({ quality: 82 })
    .toBuffer();
