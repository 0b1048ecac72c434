import sharp from 'sharp';
import { GeneratePhotoUuidsDocument, type GeneratePhotoUuidsMutation } from '@/graphql/generated/photos';
import { TestBackend } from '../testing/testBackend';
import { uploadedPicture } from './pictureAddress';
import { pictureName } from './pictureName';
import { uploads } from './uploads';

const backend = new TestBackend();

type Slot = NonNullable<GeneratePhotoUuidsMutation['generateS3PhotoUuids']>[number];

async function reserve(as?: string, numberOfPhotos = 1): Promise<Slot[]> {
  const { data } = await backend.ask(GeneratePhotoUuidsDocument, { numberOfPhotos }, { as });
  return data?.generateS3PhotoUuids ?? [];
}

async function reserveOne(as: string): Promise<Slot> {
  const [slot] = await reserve(as);
  if (!slot) throw new Error('No slot');
  return slot;
}

/** A photo taken sideways, with the place in it, as phones do. */
const photo = async () =>
  new Uint8Array(
    await sharp({ create: { width: 300, height: 200, channels: 3, background: '#386' } })
      .withExif({ IFD0: { ImageDescription: 'home' } })
      .withMetadata({ orientation: 6 })
      .jpeg()
      .toBuffer(),
  );

const sizeOf = async (response: Response) => {
  const { width, height, format } = await sharp(await response.arrayBuffer()).metadata();
  return { width, height, format };
};

describe('an upload slot', () => {
  it('takes one photo, which then belongs to the person who reserved it', async () => {
    const { location, uuid } = await reserveOne('buyer');
    expect((await backend.send('PUT', location, await photo())).status).toBe(200);
    expect((await backend.send('PUT', location, await photo())).status).toBe(403);

    const stored = uploads(backend.world).use(uuid, 101);
    expect(stored).toMatchObject({ width: 200, height: 300 });
    expect((await sharp(stored.data).metadata()).exif).toBeUndefined();
    expect(() => uploads(backend.world).use(uuid, 105)).toThrow();

    const shown = await backend.send('GET', `/images/${uploadedPicture(uuid)}?w=120&h=90`);
    expect(await sizeOf(shown)).toEqual({ width: 120, height: 90, format: 'webp' });
  });

  it('refuses strangers, forged tickets, late photos, and what is no photo', async () => {
    expect(await reserve()).toEqual([]);
    expect(await reserve('buyer', 1000)).toEqual([]);

    const { location } = await reserveOne('buyer');
    const forged = `${location.slice(0, -4)}0000`;
    expect((await backend.send('PUT', forged, await photo())).status).toBe(403);
    expect((await backend.send('PUT', location, '<svg xmlns="http://www.w3.org/2000/svg"/>')).status).toBe(
      415,
    );

    const late = await reserveOne('buyer');
    backend.clock.advance({ hours: 1 });
    expect((await backend.send('PUT', late.location, await photo())).status).toBe(403);
  });
});

it('forgets photos that nobody has put to use, and makes room for others', async () => {
  backend.reset();
  const photos = uploads(backend.world);
  const add = async () => {
    const { uuid, ticket } = photos.reserve(101);
    await photos.store(uuid, ticket, Buffer.from(await photo()));
    return uuid;
  };
  const [used, unused] = [await add(), await add()];
  photos.use(used, 101);
  const reserveMany = () => Array.from({ length: 299 }, () => photos.reserve(101));
  reserveMany();
  expect(reserveMany).toThrow('a lot of photos');

  backend.clock.advance({ days: 2 });
  expect(reserveMany()).toHaveLength(299);
  expect(photos.find(used)).toBeDefined();
  expect(photos.find(unused)).toBeUndefined();
});

it('draws seeded pictures in the size asked for, within limits', async () => {
  const name = pictureName('🚲', 'mint', 'close');
  const ask = (query: string) => backend.send('GET', `/images/${name}${query}`);
  expect(await sizeOf(await ask('?w=200&h=150'))).toEqual({ width: 200, height: 150, format: 'webp' });
  expect(await sizeOf(await ask('?w=90'))).toMatchObject({ width: 90, height: 90 });
  expect(await sizeOf(await ask('?w=99999&h=-5'))).toMatchObject({ width: 1600, height: 16 });
  expect(await sizeOf(await ask('?w=x'))).toMatchObject({ width: 400, height: 400 });
  for (const unknown of ['1f6b2.mint', '1f6b2.__proto__.front', '..%2F..%2Fpackage.mint.front', 'upload.x']) {
    expect((await backend.send('GET', `/images/${unknown}`)).status).toBe(404);
  }
});
