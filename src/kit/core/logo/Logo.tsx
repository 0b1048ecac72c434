import type { Ref } from 'react';
import type { Svg as NativeSvg } from 'react-native-svg';
import { Svg } from '../svg/Svg';
import type { AnyStyle, Cx } from '../theme/cx';
import type { NamedColor } from '../theme/namedColors';
import { useTheme } from '../theme/useTheme';
import { GyrantLogo } from './GyrantLogo';
import { NameLogo, type NameLogoProps } from './NameLogo';

export type LogoVariant =
  | 'text'
  | 'admin'
  | 'premium'
  | 'paddedPremium'
  | 'premiumPurple'
  | 'premiumPurpleWrapped'
  | 'pro'
  | 'gyrant'
  | 'paddedDefault'
  | 'pride'
  | 'business'
  | 'forBusiness'
  | 'motors';

export interface LogoProps {
  variant?: LogoVariant;
  /** "inverse" for dark backgrounds. */
  color?: 'normal' | 'inverse';
  /** Height of the logo. */
  size: number;
  cx?: Cx<AnyStyle>;
  testId?: string;
  ref?: Ref<NativeSvg>;
}

interface Look extends Pick<NameLogoProps, 'box' | 'margin'> {
  title: string;
  /** Width divided by height. */
  ratio: number;
  /** Name in letters; without one the logo is the mark of the sibling brand. */
  name?: Pick<NameLogoProps, 'lines' | 'fontSize'>;
  color?: NamedColor;
}

const name = (fontSize: number, ...lines: string[]) => ({ fontSize, lines });

const looks: Record<LogoVariant, Look> = {
  text: { title: 'Lindora Logo', box: [0, 0, 140, 35], ratio: 4, name: name(30.8, 'Lindora') },
  admin: {
    title: 'Lindora Admin Logo',
    box: [0, 0, 323, 54],
    ratio: 5.98148148,
    name: name(42, 'Lindora Admin'),
  },
  premium: {
    title: 'Lindora Premium Logo',
    box: [0, 0, 112, 16],
    ratio: 7,
    name: name(12.7, 'Lindora Premium'),
  },
  paddedPremium: {
    title: 'Lindora Premium Logo',
    box: [0, 0, 183, 30],
    margin: 8,
    ratio: 6.1,
    name: name(18.9, 'Lindora Premium'),
  },
  premiumPurple: {
    title: 'Lindora Logo',
    box: [0, 0, 184, 35],
    ratio: 5.26,
    name: name(20.9, 'Lindora Premium'),
    color: 'premiumIcons',
  },
  premiumPurpleWrapped: {
    title: 'Lindora Logo',
    box: [0, 0, 100, 38],
    ratio: 2.632,
    name: name(16.4, 'Lindora', 'Premium'),
    color: 'premiumIcons',
  },
  pro: { title: 'Lindora Pro Logo', box: [0, 0, 171, 32], ratio: 5.34375, name: name(27, 'Lindora Pro') },
  gyrant: { title: 'Lindora Logo', box: [0, 0, 80, 80], ratio: 1 },
  paddedDefault: {
    title: 'Lindora Logo',
    box: [0, 0, 148, 40],
    margin: 8,
    ratio: 3.7,
    name: name(29, 'Lindora'),
  },
  pride: { title: 'Lindora Logo', box: [0, 0, 148, 40], margin: 8, ratio: 3.7, name: name(29, 'Lindora') },
  business: {
    title: 'Lindora Business Logo',
    box: [0, 0, 224, 32],
    ratio: 7,
    name: name(25.9, 'Lindora Business'),
  },
  forBusiness: {
    title: 'Lindora For Business Logo',
    box: [0, 0, 120, 33],
    ratio: 3.6363636364,
    name: name(16.1, 'Lindora', 'for Business'),
  },
  motors: {
    title: 'Lindora Motors Logo',
    box: [4, 5, 518.75, 70],
    ratio: 7,
    name: name(64.5, 'Lindora Motors'),
  },
};

export function Logo({ variant = 'text', color = 'normal', size, ...props }: LogoProps) {
  const { palette } = useTheme();
  const { title, box, margin, ratio, name: text, color: own } = looks[variant];
  const normal = own ? palette.common[own] : palette.text.link;
  const ink = color === 'inverse' ? palette.common.alwaysLight : normal;
  return (
    <Svg
      {...props}
      title={title}
      viewBox={box.join(' ')}
      preserveAspectRatio={variant === 'motors' ? 'xMidYMid meet' : 'none'}
      width={ratio * size}
      height={size}
    >
      {text ? (
        <NameLogo
          {...text}
          box={box}
          margin={margin}
          color={ink}
          isRainbow={variant === 'pride' && color === 'normal'}
        />
      ) : (
        <GyrantLogo color={ink} />
      )}
    </Svg>
  );
}
