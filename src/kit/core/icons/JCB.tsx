import { useId } from 'react';
import { Defs, G, LinearGradient, Path, Stop } from '../svg/elements';
import { CardOutline } from './CardOutline';
import { createSvgIcon } from './createSvgIcon';

const bands = [
  {
    left: 5.9,
    letter: 'M2.7 3.4V5.6a.95.95 0 0 1-1.9.1',
    shades: { 0: '#1F286F', 0.4751: '#004E94', 0.8261: '#0066B1', 1: '#006FBC' },
  },
  {
    left: 10.1,
    letter: 'M3.1 3.7a1.4 1.3 0 1 0 0 2.3',
    shades: { 0: '#6C2C2F', 0.1735: '#882730', 0.5731: '#BE1833', 0.8585: '#DC0436', 1: '#E60039' },
  },
  {
    left: 14.3,
    letter: 'M.9 3.4H2.2a.7.7 0 0 1 0 1.4H.9H2.4a.75.75 0 0 1 0 1.5H.9Z',
    shades: { 0: '#007940', 0.2285: '#00873F', 0.7433: '#40A737', 1: '#5CB531' },
  },
];

function ThreeBands() {
  // A browser takes no gradient from a hidden screen, so each drawing has its own.
  const id = useId();
  return (
    <G>
      <CardOutline />
      <Path d="M7.4 6.13H18.88V15.05a2.3 2.3 0 0 1-2.3 2.3H5.13V8.43a2.3 2.3 0 0 1 2.3-2.3Z" fill="#FFF" />
      {bands.map(({ left, letter, shades }) => (
        <G key={left} transform={`translate(${left} 6.9)`}>
          <Defs>
            <LinearGradient id={`${id}${left}`} x1="0" y1="0" x2="1" y2="0">
              {Object.entries(shades).map(([offset, shade]) => (
                <Stop key={offset} offset={offset} stopColor={shade} />
              ))}
            </LinearGradient>
          </Defs>
          <Path
            d="M1.6 0H3.8V8.1a1.6 1.6 0 0 1-1.6 1.6H0V1.6a1.6 1.6 0 0 1 1.6-1.6Z"
            fill={`url(#${id}${left})`}
          />
          <Path d={letter} fill="none" stroke="#FFF" strokeWidth={0.65} />
        </G>
      ))}
    </G>
  );
}

export const JCB = createSvgIcon(ThreeBands, 'JCB');
