import { Box, type BoxProps } from '../Box';
import { Path } from '../svg/elements';
import { Svg } from '../svg/Svg';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import type { NamedColor } from '../theme/namedColors';
import { useTheme } from '../theme/useTheme';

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

export interface LogoProps extends BoxProps {
  variant?: LogoVariant;
  /** "inverse" for dark backgrounds. */
  color?: 'normal' | 'inverse';
  /** The height. */
  size: number;
}

interface Look {
  /** The line of the product, set after the name. */
  line?: string;
  color?: NamedColor;
  isMarkOnly?: boolean;
}

const looks: Record<LogoVariant, Look> = {
  text: {},
  paddedDefault: {},
  pride: {},
  gyrant: { isMarkOnly: true },
  admin: { line: 'Admin' },
  premium: { line: 'Premium' },
  paddedPremium: { line: 'Premium' },
  premiumPurple: { color: 'premiumIcons' },
  premiumPurpleWrapped: { color: 'premiumIcons' },
  pro: { line: 'Pro' },
  business: { line: 'Business' },
  forBusiness: { line: 'For Business' },
  motors: { line: 'Motors' },
};

/** The sign, a price tag that is also a leaf, with the name beside it. */
export function Logo({ variant = 'text', color = 'normal', size, cx, ...props }: LogoProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { line, color: own, isMarkOnly } = looks[variant];
  const normal = own ? palette.common[own] : palette.text.link;
  const ink = color === 'inverse' ? palette.common.alwaysLight : normal;
  const type = { color: ink, fontSize: size * 0.85, lineHeight: size };
  const title = ['Lindora', line, 'Logo'].filter(Boolean).join(' ');
  return (
    <Box role="img" aria-label={title} {...props} cx={[styles.root, { height: size, gap: size / 5 }, cx]}>
      <Svg viewBox="0 0 24 24" width={size} height={size} color={ink}>
        <Path
          fillRule="evenodd"
          d="M3 3h10c5 0 8 3 8 8v10H11c-5 0-8-3-8-8zM8 6a2 2 0 1 0 0 4a2 2 0 0 0 0-4z"
        />
      </Svg>
      {!isMarkOnly && (
        <Text aria-hidden noWrap allowFontScaling={false} cx={[styles.name, type]}>
          Lindora
        </Text>
      )}
      {line && (
        <Text aria-hidden noWrap allowFontScaling={false} cx={type}>
          {line}
        </Text>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ typography }) => ({
  root: { flexDirection: 'row', alignItems: 'center' },
  name: { ...typography.h3, letterSpacing: -0.5 },
}));
