import { randomBytes, randomUUID } from 'node:crypto';
import sharp from 'sharp';
import { notFound, refusal } from '../errors';
import { isSameSecret } from '../session/signature';
import { type World, worldState } from '../world';

export interface Photo {
  ownerId: number;
  data: Buffer;
  width: number;
  height: number;
  /** When the photo is deleted unless somebody uses it, in milliseconds; a photo in use stays. */
  ends: number;
}

interface Slot {
  ownerId: number;
  ticket: string;
  ends: number;
}

type UploadFailure = 'slot unknown or used' | 'not a photo';

const SLOT_LIFETIME = 10 * 60_000;
/** Unused photos are kept long enough for a draft that is finished the next day. */
const UNUSED_LIFETIME = 2 * 86_400_000;
const MOST_UNUSED_EACH = 300;
const LONGEST_SIDE = 2048;
const MOST_PIXELS = 60_000_000;
const FORMATS = new Set(['jpeg', 'png', 'webp']);

/** Photos that people have sent. Each goes into a slot that its owner has reserved, once. */
class Uploads {
  private readonly slots = new Map<string, Slot>();
  private readonly photos = new Map<string, Photo>();

  constructor(private readonly world: World) {}

  reserve(ownerId: number): { uuid: string; ticket: string } {
    this.forgetUnused();
    const mine = [...this.slots.values(), ...this.photos.values()].filter(
      (one) => one.ownerId === ownerId && one.ends < Number.POSITIVE_INFINITY,
    );
    if (mine.length >= MOST_UNUSED_EACH) {
      throw refusal({
        code: 'TOO_MANY_PHOTOS',
        title: 'Too many photos',
        message: "You've added a lot of photos lately. Please try again later.",
      });
    }
    const uuid = randomUUID();
    const slot = {
      ownerId,
      ticket: randomBytes(24).toString('hex'),
      ends: this.world.clock.now() + SLOT_LIFETIME,
    };
    this.slots.set(uuid, slot);
    return { uuid, ticket: slot.ticket };
  }

  async store(uuid: string, ticket: string, data: Buffer): Promise<UploadFailure | undefined> {
    const slot = this.slots.get(uuid);
    if (!slot || !isSameSecret(slot.ticket, ticket)) return 'slot unknown or used';
    this.slots.delete(uuid);
    if (slot.ends <= this.world.clock.now()) return 'slot unknown or used';
    const photo = await readPhoto(data);
    if (!photo) return 'not a photo';
    this.photos.set(uuid, {
      ...photo,
      ownerId: slot.ownerId,
      ends: this.world.clock.now() + UNUSED_LIFETIME,
    });
    return undefined;
  }

  find(uuid: string): Photo | undefined {
    return this.photos.get(uuid);
  }

  /** Puts a photo to use, say in a listing: it stays from now on. People can use their own ones only. */
  use(uuid: string, ownerId: number): Photo {
    const photo = this.photos.get(uuid);
    if (photo?.ownerId !== ownerId) throw notFound("This photo hasn't been uploaded.");
    photo.ends = Number.POSITIVE_INFINITY;
    return photo;
  }

  private forgetUnused() {
    const now = this.world.clock.now();
    for (const store of [this.slots, this.photos]) {
      for (const [uuid, { ends }] of store) if (ends <= now) store.delete(uuid);
    }
  }
}

export const uploads = worldState((world) => new Uploads(world), 'uploads');

/** Turns a photo upright, makes it smaller and removes the camera's notes, such as the place. */
async function readPhoto(data: Buffer): Promise<Omit<Photo, 'ownerId' | 'ends'> | undefined> {
  try {
    const photo = sharp(data, { limitInputPixels: MOST_PIXELS });
    const { format } = await photo.metadata();
    if (!FORMATS.has(format ?? '')) return undefined;
    const size = {
      width: LONGEST_SIDE,
      height: LONGEST_SIDE,
      fit: 'inside',
      withoutEnlargement: true,
    } as const;
    const { data: jpeg, info } = await photo
      .rotate()
      .resize(size)
      .jpeg()
      .toBuffer({ resolveWithObject: true });
    return { data: jpeg, width: info.width, height: info.height };
  } catch {
    return undefined;
  }
}
