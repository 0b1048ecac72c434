/** As on phones; but a browser's `matrix` has only two dimensions. */
export const moveInDepth = (depth: number): { matrix: number[] } => {
  'worklet';
  const transform: object = { matrix3d: [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, depth, 1] };
  return transform as { matrix: number[] };
};
