/** Size of the puppy in the drawing's own units. */
export const PUP_SVG_WIDTH = 434;
export const PUP_SVG_HEIGHT = 540;
export const PUP_VIEW_BOX = `0 0 ${PUP_SVG_WIDTH} ${PUP_SVG_HEIGHT}`;
export const PUP_SVG_RATIO = PUP_SVG_WIDTH / PUP_SVG_HEIGHT;

/** Size of the puppy in points on the screen. */
export const PUP_WIDTH = 200;
export const PUP_HEIGHT = PUP_WIDTH / PUP_SVG_RATIO;
export const PUP_SIZE = { width: PUP_WIDTH, height: PUP_HEIGHT };
export const PUP_SCALE = PUP_WIDTH / PUP_SVG_WIDTH;

/** A spot of the drawing, as points from the middle of the mascot. */
const pivot = (x: number, y: number) => ({
  x: (x - PUP_SVG_WIDTH / 2) * PUP_SCALE,
  y: (y - PUP_SVG_HEIGHT / 2) * PUP_SCALE,
});

export const PUP_TAIL_PIVOT = pivot(280, 200);
export const PUP_LEFT_EAR_PIVOT = pivot(128, 54);
export const PUP_RIGHT_EAR_PIVOT = pivot(188, 60);
/** Point around which the head tilts, between the ears: they are layers of their own and stay on it. */
export const PUP_HEAD_PIVOT = pivot(158, 57);
