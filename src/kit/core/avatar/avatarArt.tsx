import { createSvgIcon } from '../icons/createSvgIcon';
import { Circle, G, Path, Rect } from '../svg/elements';
import { useTheme } from '../theme/useTheme';

const SHOULDERS = 'M10 48c0-9 6-14 14-14s14 5 14 14z';

function Person() {
  const { common } = useTheme().palette;
  return (
    <G fill={common.rorazodOruraPressed}>
      <Circle cx={24} cy={20} r={8} />
      <Path d={SHOULDERS} />
    </G>
  );
}

function SmallPerson() {
  const { common } = useTheme().palette;
  return (
    <G>
      <Circle cx={24} cy={24} r={24} fill={common.limestone} />
      <G fill={common.obsidian}>
        <Circle cx={24} cy={19} r={5} />
        <Path d="M14 34c0-6 4-8 10-8s10 2 10 8z" />
      </G>
    </G>
  );
}

function SmallPersonOutlined() {
  const { common } = useTheme().palette;
  return (
    <G>
      <Circle cx={24} cy={24} r={24} fill={common.limestone} />
      <G fill="none" stroke="currentColor" strokeWidth={2}>
        <Circle cx={24} cy={19} r={5} />
        <Path d="M14 34c0-6 4-8 10-8s10 2 10 8z" />
      </G>
    </G>
  );
}

/** A market stall: one roof over a counter with a basket. */
function Stall() {
  const { common } = useTheme().palette;
  return (
    <G>
      <Path d="M11 20l3-8h20l3 8z" fill={common.rorazodOrura} />
      <Rect x={13} y={20} width={2} height={18} fill={common.basalt} />
      <Rect x={33} y={20} width={2} height={18} fill={common.basalt} />
      <Circle cx={24} cy={27} r={4} fill={common.larchYellow} />
      <Rect x={12} y={29} width={24} height={5} rx={1} fill={common.rorazodOruraPressed} />
    </G>
  );
}

function Briefcase() {
  const { common } = useTheme().palette;
  return (
    <G>
      <Path d="M19 18v-4h10v4" fill="none" stroke={common.basalt} strokeWidth={2} />
      <Rect x={11} y={18} width={26} height={18} rx={3} fill={common.glacialBlue} />
      <Rect x={22} y={25} width={4} height={4} rx={1} fill={common.larchYellow} />
    </G>
  );
}

export const Avatar = createSvgIcon(Person, 'Avatar', '0 0 48 48');
export const SmallAvatar = createSvgIcon(SmallPerson, 'SmallAvatar', '0 0 48 48');
export const SmallAvatarOutlined = createSvgIcon(SmallPersonOutlined, 'SmallAvatarOutlined', '0 0 48 48');
export const StoreAvatar = createSvgIcon(Stall, 'StoreAvatar', '0 0 48 48');
export const EmployerAvatar = createSvgIcon(Briefcase, 'EmployerAvatar', '0 0 48 48');
