import { seededRandom } from '../seededRandom';
import { BACKGROUNDS, type Background, pictureName, type View } from './pictureName';

const ANGLES: readonly View[] = ['front', 'left', 'close', 'right', 'far'];

/** Names one picture for each emoji. People walk around their things, in front of the same wall. */
export function photograph(emojis: string, owner: string): string[] {
  const walls = Object.keys(BACKGROUNDS) as Background[];
  const wall = walls[Math.floor(seededRandom(owner)() * walls.length)] ?? 'cream';
  const things = [...new Intl.Segmenter().segment(emojis)].map(({ segment }) => segment);
  return things.map((thing, index) => {
    const earlier = things.slice(0, index).filter((one) => one === thing).length;
    return pictureName(thing, wall, ANGLES[earlier]);
  });
}
