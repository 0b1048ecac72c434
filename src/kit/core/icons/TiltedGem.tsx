import { useId } from 'react';
import { Defs, G, LinearGradient, Path, Stop } from '../svg/elements';

const facets = [
  'M4 10L7.5 5.5H12L9 10Z',
  'M20 10L16.5 5.5H12L15 10Z',
  'M4 10H9L12 19.5Z',
  'M20 10H15L12 19.5Z',
  'M9 10L12 5.5L15 10Z',
  'M9 10H12V19.5Z',
  'M12 10H15L12 19.5Z',
];

/** One colour, or those at a facet's upper and lower end. */
type Shade = string | readonly [string, string];

export function TiltedGem({ shades }: { shades: readonly Shade[] }) {
  const id = useId();
  return (
    <G transform="rotate(-18 12 12)">
      {shades.map((shade, index) => {
        const facet = facets[index];
        if (typeof shade === 'string') return <Path key={facet} d={facet} fill={shade} />;
        return (
          <G key={facet}>
            <Defs>
              <LinearGradient id={`${id}${index}`} x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0" stopColor={shade[0]} />
                <Stop offset="1" stopColor={shade[1]} />
              </LinearGradient>
            </Defs>
            <Path d={facet} fill={`url(#${id}${index})`} />
          </G>
        );
      })}
    </G>
  );
}
