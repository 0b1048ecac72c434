import sharp from 'sharp';
import type { readPictureName } from './pictureName';

type Scene = NonNullable<ReturnType<typeof readPictureName>>;

export interface PictureSize {
  width: number;
  height: number;
}

/** A thing on a soft ground, as people photograph what they sell. */
export async function drawPicture(
  { path, colours, view }: Scene,
  { width, height }: PictureSize,
): Promise<Buffer> {
  const side = Math.max(8, Math.round(Math.min(width, height) * view.size));
  const turned = await sharp(path)
    .resize(side, side, { fit: 'inside' })
    .flop(view.mirrored)
    .rotate(view.turn, { background: '#0000' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  // A close view is larger than the picture, and only what fits can be laid on it.
  const { info } = turned;
  const [across, down] = [Math.min(width, info.width), Math.min(height, info.height)];
  const thing = await sharp(turned.data, { raw: info })
    .extract({
      left: Math.floor((info.width - across) / 2),
      top: Math.floor((info.height - down) / 2),
      width: across,
      height: down,
    })
    .raw()
    .toBuffer({ resolveWithObject: true });
  return sharp(Buffer.from(ground(width, height, side, colours)))
    .composite([{ input: thing.data, raw: thing.info, gravity: 'centre' }])
    .webp({ quality: 82, effort: 2 })
    .toBuffer();
}

function ground(width: number, height: number, side: number, [light, edge]: readonly [string, string]) {
  const shadow = { x: width / 2, y: height / 2 + side * 0.46, rx: side * 0.4, ry: side * 0.07 };
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <defs>
      <radialGradient id="light" cx="50%" cy="42%" r="75%">
        <stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${edge}"/>
      </radialGradient>
      <radialGradient id="shadow">
        <stop offset="0" stop-opacity="0.28"/><stop offset="1" stop-opacity="0"/>
      </radialGradient>
    </defs>
    <rect width="100%" height="100%" fill="url(#light)"/>
    <ellipse cx="${shadow.x}" cy="${shadow.y}" rx="${shadow.rx}" ry="${shadow.ry}" fill="url(#shadow)"/>
  </svg>`;
}
