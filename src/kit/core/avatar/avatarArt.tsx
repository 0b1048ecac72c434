import { createSvgIcon } from '../icons/createSvgIcon';
import { Circle, G, Path, Rect } from '../svg/elements';
import { useTheme } from '../theme/useTheme';

const Person = (
  <G>
    <Circle cx={24} cy={24} r={24} fill="#80D1FF" />
    <G fill="#FFFFFF">
      <Circle cx={24} cy={17} r={7} />
      <Path d="M11 37c0-7 5-11 13-11s13 4 13 11c-3.500 4-8 6-13 6s-9.500-2-13-6z" />
    </G>
  </G>
);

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

const stripes = [0, 1, 2, 3, 4, 5];

/** A shop front: a door and a window under a striped awning. */
const Shop = (
  <G>
    <Rect x={12} y={11} width={24} height={25} rx={1} fill="#43B1CB" />
    {stripes.map((stripe) => (
      <Path
        key={stripe}
        d={`M${10.5 + stripe * 4.5} 15h4.500v7a2.250 2.250 0 0 1-4.500 0z`}
        fill={stripe % 2 ? '#C4E7E9' : '#63C3D3'}
      />
    ))}
    <Path d="M15 36v-7a3 3 0 0 1 6 0v7z" fill="#F2FAFA" />
    <Circle cx={19.5} cy={32} r={0.7} fill="#425B6C" />
    <Rect x={24} y={27} width={9} height={6} rx={0.5} fill="#F2FAFA" />
    <Rect x={9} y={36} width={30} height={1.5} fill="#A3A3A2" />
  </G>
);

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
export const StoreAvatar = createSvgIcon(Shop, 'StoreAvatar', '0 0 48 48');
export const EmployerAvatar = createSvgIcon(Briefcase, 'EmployerAvatar', '0 0 48 48');
