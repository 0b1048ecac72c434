import { Circle, G, Path } from '../svg/elements';
import { createSvgIcon } from './createSvgIcon';

/** A contact book on a round badge. */
export const CarBuyerProfileSystemMessage = createSvgIcon(
  <G>
    <Circle cx={16} cy={16} r={15.667} fill="#FAFAFA" stroke="#E2E2E2" strokeWidth={0.667} />
    <G transform="translate(4 4)">
      <Path
        d="M6 2.5H20a2 2 0 0 1 2 2V19.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V18H2.8a.8.8 0 0 1 0-1.6H4V12.8H2.8a.8.8 0 0 1 0-1.6H4V7.6H2.8a.8.8 0 0 1 0-1.6H4V4.5a2 2 0 0 1 2-2Z"
        fill="#3D98D2"
      />
      <Path d="M13 6.2a2.7 2.7 0 0 1 0 5.4a2.7 2.7 0 0 1 0-5.4ZM7.8 17.4c0-6 10.4-6 10.4 0Z" fill="#FFFFFF" />
    </G>
  </G>,
  'CarBuyerProfileSystemMessage',
  '0 0 32 32',
);
