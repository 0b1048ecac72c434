import { TiltedGem } from './TiltedGem';

const purple = '#928BEC';
const deep = ['#5C50E3', '#EAE8F8'] as const;

export const PurpleFacets = () => (
  <TiltedGem shades={[purple, purple, deep, deep, purple, '#5C50E3', ['#4A3DE0', '#EAE8F8']]} />
);
