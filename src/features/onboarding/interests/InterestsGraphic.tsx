import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { Rect } from '@/kit/core/svg/elements';

const square = { width: 20.5, height: 20.5, rx: 4.25, stroke: 'currentColor', strokeWidth: 4.5 };

/** Four things, of which two are chosen. */
export const InterestsGraphic = createSvgIcon(
  <>
    <Rect {...square} x={2.25} y={10.25} fill="none" />
    <Rect {...square} x={33.25} y={10.25} />
    <Rect {...square} x={2.25} y={41.25} />
    <Rect {...square} x={33.25} y={41.25} fill="none" />
  </>,
  'InterestsGraphic',
  '0 0 56 72',
);
