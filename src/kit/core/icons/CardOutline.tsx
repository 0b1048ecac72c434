import { Rect } from '../svg/elements';

/** The edge of a payment card that has the colour of the page. */
export const CardOutline = () => (
  <Rect
    x={2.3125}
    y={5.8125}
    width={19.375}
    height={11.875}
    rx={0.9375}
    fill="none"
    stroke="#D8D8D8"
    strokeWidth={0.625}
  />
);
