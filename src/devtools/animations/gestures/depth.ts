/** Moves a layer towards the person who looks, or away from them. */
export const moveInDepth = (depth: number) => {
  'worklet';
  return { matrix: [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, depth, 1] };
};
