import type { UnitSeed } from './building';

const SIDE = 600;
const MARGIN = 24;
/** The bedrooms and bathrooms lie above it, the living room and the kitchen below. */
const MIDDLE = 290;

type RoomKind = 'bed' | 'bath' | 'living' | 'kitchen' | 'studio';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const SHARES: Record<RoomKind, number> = { bed: 2, bath: 1.2, living: 3, kitchen: 1.6, studio: 3 };
const FLOORS: Record<RoomKind, string> = {
  bed: '#f6efe3',
  bath: '#e3eff5',
  living: '#f3e9d8',
  kitchen: '#eceff1',
  studio: '#f3e9d8',
};

/** A home seen from above, as a drawing in SVG. */
export function drawFloorPlan({ beds, baths }: Pick<UnitSeed, 'beds' | 'baths'>): string {
  const bathrooms = Array<RoomKind>(Math.ceil(baths)).fill('bath');
  const upper: RoomKind[] =
    beds === 0 ? ['kitchen', ...bathrooms] : [...Array<RoomKind>(beds).fill('bed'), ...bathrooms];
  const lower: RoomKind[] = beds === 0 ? ['studio'] : ['living', 'kitchen'];
  const rooms = [...drawRow(upper, MARGIN, MIDDLE), ...drawRow(lower, MIDDLE, SIDE - MARGIN)];
  const inside = SIDE - 2 * MARGIN;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIDE} ${SIDE}" width="${SIDE}" height="${SIDE}">
    <rect width="${SIDE}" height="${SIDE}" fill="#fff"/>
    <g stroke="#3c4650" stroke-width="4">${rooms.join('')}</g>
    <rect x="${MARGIN}" y="${MARGIN}" width="${inside}" height="${inside}" fill="none" stroke="#3c4650" stroke-width="10"/>
    <rect x="${SIDE / 2 - 35}" y="${SIDE - MARGIN - 7}" width="70" height="14" fill="#fff"/>
  </svg>`;
}

function drawRow(kinds: readonly RoomKind[], top: number, bottom: number): string[] {
  const total = kinds.reduce((sum, kind) => sum + SHARES[kind], 0);
  let x = MARGIN;
  return kinds.map((kind) => {
    const width = ((SIDE - 2 * MARGIN) * SHARES[kind]) / total;
    const room = { x, y: top, width, height: bottom - top };
    x += width;
    return rectangle(room, FLOORS[kind]) + furnish(kind, room);
  });
}

const rectangle = ({ x, y, width, height }: Box, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

/** A part of the room, given in shares of its sides. */
const within = (room: Box, x: number, y: number, width: number, height: number): Box => ({
  x: room.x + room.width * x,
  y: room.y + room.height * y,
  width: room.width * width,
  height: room.height * height,
});

const drawBed = (room: Box) =>
  rectangle(within(room, 0.2, 0.08, 0.6, 0.55), '#fff', 6) +
  rectangle(within(room, 0.26, 0.12, 0.2, 0.1), '#dfe7ee', 4) +
  rectangle(within(room, 0.54, 0.12, 0.2, 0.1), '#dfe7ee', 4);

const drawSofa = (room: Box) =>
  rectangle(within(room, 0.12, 0.62, 0.4, 0.2), '#c9d6c3', 10) +
  rectangle(within(room, 0.2, 0.38, 0.24, 0.14), '#d9c3a5', 4);

const furnish = (kind: RoomKind, room: Box): string =>
  ({
    bed: () => drawBed(room),
    bath: () =>
      rectangle(within(room, 0.15, 0.08, 0.7, 0.26), '#fff', 14) +
      rectangle(within(room, 0.6, 0.62, 0.25, 0.14), '#fff', 10),
    living: () => drawSofa(room),
    kitchen: () =>
      rectangle(within(room, 0.62, 0.08, 0.3, 0.84), '#fff', 2) +
      rectangle(within(room, 0.68, 0.16, 0.18, 0.16), '#b9c2c9', 4) +
      rectangle(within(room, 0.1, 0.36, 0.36, 0.26), '#d9c3a5', 20),
    studio: () => drawBed(within(room, 0.6, 0.05, 0.38, 0.8)) + drawSofa(within(room, 0, 0, 0.6, 1)),
  })[kind]();
