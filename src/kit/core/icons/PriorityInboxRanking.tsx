import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Stop } from '../svg/elements';
import { useTheme } from '../theme/useTheme';
import { createSvgIcon } from './createSvgIcon';

function RankedMessage() {
  const id = useId();
  const { premiumIcons } = useTheme().palette.common;
  return (
    <G>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="12.88" y1="6.17" x2="22.17" y2="28.5">
          <Stop offset="0" stopColor={premiumIcons} />
          <Stop offset="1" stopColor="#EC198B" />
        </LinearGradient>
      </Defs>
      <Path
        d="M5.5 6.5H20.5a2 2 0 0 1 2 2V19.5a2 2 0 0 1-2 2H7.5L3.5 25.5V8.5a2 2 0 0 1 2-2Z"
        fill="none"
        stroke={`url(#${id})`}
      />
      <Path d="M7 12H19M7 16H19" stroke="#6437D3" strokeWidth={2} strokeLinecap="round" />
      <Circle cx={23} cy={7} r={4} fill="#EC198B" />
    </G>
  );
}

export const PriorityInboxRanking = createSvgIcon(RankedMessage, 'PriorityInboxRanking', '0 0 28 28');
