import sharp from 'sharp';
import { text } from '../../http/respond';
import type { Route } from '../../module';
import type { Unit } from './building';
import { findUnit } from './buildings';
import { drawFloorPlan } from './drawFloorPlan';

const LARGEST = 1200;
const USUAL = 400;

export const floorPlanPath = ({ id }: Pick<Unit, 'id'>) => `/floor-plans/${id}`;

export const floorPlanRoute: Route = {
  method: 'GET',
  path: '/floor-plans/:id',
  handle: async (request, { id = '' }) => {
    const unit = findUnit(id);
    if (!unit) return text('There is no such home.', 404);
    const asked = Number(new URL(request.url).searchParams.get('w')) || USUAL;
    const side = Math.round(Math.min(LARGEST, Math.max(1, asked)));
    const picture = await sharp(Buffer.from(drawFloorPlan(unit)))
      .resize(side, side)
      .webp({ quality: 85 })
      .toBuffer();
    return new Response(new Uint8Array(picture), {
      headers: { 'content-type': 'image/webp', 'cache-control': 'public, max-age=86400' },
    });
  },
};
