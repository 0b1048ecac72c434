import { Circle, G, Path, Rect } from '../svg/elements';
import { createSvgIcon } from './createSvgIcon';

export const MasterCard = createSvgIcon(
  <G>
    <Rect x={2} y={6} width={20} height={12.5} rx={1.25} fill="#E4E4E4" />
    <Circle cx={10} cy={12.25} r={3.75} fill="#EB001B" />
    <Circle cx={14} cy={12.25} r={3.75} fill="#F79E1B" />
    <Path d="M12 9.08a3.75 3.75 0 0 1 0 6.34a3.75 3.75 0 0 1 0-6.34Z" fill="#FF5F00" />
  </G>,
  'MasterCard',
);
