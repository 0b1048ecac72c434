import sharp from 'sharp';
import { drawPicture } from '../../pictures/drawPicture';
import { readPictureName } from '../../pictures/pictureName';
import type { Listing } from '../listings/listing';

/** Pictures are compared by few colours, which tell a lamp from a sofa well enough for a stand-in. */
const SIDE = 8;
const MOST_CANDIDATES = 60;

const readColours = (picture: Buffer) =>
  sharp(picture).resize(SIDE, SIDE, { fit: 'fill' }).removeAlpha().toColourspace('srgb').raw().toBuffer();

const known = new Map<string, Promise<Buffer>>();

function coloursOf(name: string): Promise<Buffer> | undefined {
  const scene = readPictureName(name);
  if (!scene) return undefined;
  const colours = known.get(name) ?? drawPicture(scene, { width: 64, height: 64 }).then(readColours);
  known.set(name, colours);
  return colours;
}

const difference = (one: Buffer, other: Buffer) =>
  one.reduce((sum, value, index) => sum + (value - (other[index] ?? 0)) ** 2, 0);

/** The listing whose picture has the most similar colours. */
export async function findLookAlike(
  photo: Buffer,
  listings: readonly Listing[],
): Promise<Listing | undefined> {
  const wanted = await readColours(photo);
  const compared = await Promise.all(
    listings.slice(0, MOST_CANDIDATES).map(async (listing) => {
      const colours = await coloursOf(listing.pictures[0] ?? '');
      return { listing, distance: colours ? difference(wanted, colours) : Number.POSITIVE_INFINITY };
    }),
  );
  return compared.sort((one, other) => one.distance - other.distance)[0]?.listing;
}
