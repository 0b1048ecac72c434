import { existsSync } from 'node:fs';
import { join } from 'node:path';

/** What lies behind the thing in a picture: from the light in the middle to the edge. */
export const BACKGROUNDS = {
  cream: ['#fffaf0', '#f0dfc0'],
  mint: ['#f2fcf7', '#bfe6d3'],
  sky: ['#f3f9ff', '#bcd8f2'],
  lilac: ['#faf6ff', '#d8c8f0'],
  rose: ['#fff6f6', '#f2c6c8'],
  sand: ['#fbf7f2', '#dccbb8'],
  stone: ['#fafafa', '#cfd4d8'],
  butter: ['#fffdf0', '#f4e3a1'],
} as const;

/** How the thing stands in the picture: its share of the shorter side, its turn, and whether it is mirrored. */
const VIEWS = {
  front: { size: 0.68, turn: 0, mirrored: false },
  close: { size: 1.15, turn: -8, mirrored: false },
  left: { size: 0.62, turn: -14, mirrored: false },
  right: { size: 0.62, turn: 12, mirrored: true },
  far: { size: 0.42, turn: 0, mirrored: false },
  face: { size: 0.84, turn: 0, mirrored: false },
} as const;

export type Background = keyof typeof BACKGROUNDS;
export type View = keyof typeof VIEWS;

const EMOJI_FOLDER = join(__dirname, '../../node_modules/@lobehub/fluent-emoji-3d/assets');

/** "1f6b2.mint.front". A misspelt emoji ends the start, not a page weeks later. */
export function pictureName(emoji: string, background: Background, view: View = 'front'): string {
  const points = [...emoji].map((letter) => letter.codePointAt(0)?.toString(16).padStart(4, '0') ?? '');
  const plain = points.filter((point) => point !== 'fe0f');
  const file = [points, plain, [...plain, 'fe0f']].map((parts) => parts.join('-')).find(hasFile);
  if (!file) throw new Error(`There is no picture of ${emoji} (${points.join('-')}).`);
  return `${file}.${background}.${view}`;
}

/** The parts of a name; nothing for a name that no picture has. */
export function readPictureName(name: string) {
  const [file = '', background = '', view = ''] = name.split('.');
  if (
    !isKey(BACKGROUNDS, background) ||
    !isKey(VIEWS, view) ||
    !/^[0-9a-f-]+$/.test(file) ||
    !hasFile(file)
  ) {
    return undefined;
  }
  return { path: emojiPath(file), colours: BACKGROUNDS[background], view: VIEWS[view] };
}

const emojiPath = (file: string) => join(EMOJI_FOLDER, `${file}.webp`);
const hasFile = (file: string) => existsSync(emojiPath(file));
const isKey = <T extends object>(table: T, key: string): key is Extract<keyof T, string> =>
  Object.hasOwn(table, key);
