import { Circle, G, Path } from '../svg/elements';
import { useTheme } from '../theme/useTheme';
import { createSvgIcon } from './createSvgIcon';

function FoldedMap() {
  const { common } = useTheme().palette;
  return (
    <G>
      <Path d="M2 8l6-2v13l-6 2zM16 8l6-2v13l-6 2z" fill={common.rorazodOruraHover} />
      <Path d="M8 6l8 2v13l-8-2z" fill={common.rorazodOruraHighlight} />
      <Path d="M12 14.5S8 10.200 8 7a4 4 0 0 1 8 0c0 3.200-4 7.500-4 7.500z" fill={common.rorazodOrura} />
      <Circle cx={12} cy={7} r={1.5} fill={common.crystal} />
    </G>
  );
}

export const MapEmptyState = createSvgIcon(<FoldedMap />, 'MapEmptyState');
