import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { G, Path, Rect } from '@/kit/core/svg/elements';
import { useTheme } from '@/kit/core/theme/useTheme';

function Briefcase() {
  const { rorazodOrura, rorazodOruraPressed } = useTheme().palette.common;
  return (
    <G fill="none" stroke={rorazodOrura} strokeWidth={3} strokeLinejoin="round">
      <Path d="M26 20v-5a5 5 0 0 1 5-5h10a5 5 0 0 1 5 5v5" />
      <Rect x={8} y={20} width={56} height={20} rx={5} />
      <Path d="M12 40v17a5 5 0 0 0 5 5h38a5 5 0 0 0 5-5V40" />
      <Rect x={21} y={36} width={6} height={9} rx={2} fill={rorazodOruraPressed} stroke="none" />
      <Rect x={45} y={36} width={6} height={9} rx={2} fill={rorazodOruraPressed} stroke="none" />
    </G>
  );
}

export const JobsInterestsGraphic = createSvgIcon(Briefcase, 'JobsInterestsGraphic', '0 0 72 72');
