import { useId } from 'react';
import { Defs, G, LinearGradient, Path, Stop } from '../svg/elements';
import { createSvgIcon } from './createSvgIcon';

function Stopwatch() {
  const id = useId();
  const paint = `url(#${id})`;
  return (
    <G>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="28.98" y1="37.68" x2="29.97" y2="11.47">
          <Stop offset="0" stopColor="#EC198B" />
          <Stop offset="1" stopColor="#4A3DE0" />
        </LinearGradient>
      </Defs>
      <Path d="M8.54 9.06A8.9 8.9 0 1 1 5.6 15.67" fill="none" stroke={paint} strokeWidth={2.2} />
      <Path
        d="M11.2 2.33H17.8V4.5H15.6V7H13.4V4.5H11.2ZM3.5 15.9L5.6 12.4L7.7 15.9ZM14.5 10.07a5.6 5.6 0 0 1 0 11.2Z"
        fill={paint}
      />
    </G>
  );
}

export const EarlyAccess = createSvgIcon(Stopwatch, 'EarlyAccess', '0 0 28 28');
