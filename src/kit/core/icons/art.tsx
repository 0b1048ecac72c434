import { Circle, G, Path, Rect, SvgText } from '../svg/elements';
import { type NamedColor, namedColors } from '../theme/namedColors';
import { typography } from '../theme/typography';
import { useTheme } from '../theme/useTheme';

/** Light colours for drawings with a background of their own, which look the same on a dark page. */
const common = namedColors.light;

interface GlyphProps {
  glyph: string;
  color?: NamedColor;
}

/** A glyph that keeps its colour of the palette, whatever the caller's text colour is. */
export function Tinted({ glyph, color = 'premiumIcons' }: GlyphProps) {
  return <Path d={glyph} fill={useTheme().palette.common[color]} />;
}

/** A small round badge, as beside the system's messages in a chat. */
export const Disc = ({ glyph, color = 'rorazodOrura' }: GlyphProps) => (
  <G>
    <Circle cx={12} cy={12} r={12} fill={common[color]} />
    <G transform="translate(5 5) scale(0.583)">
      <Path d={glyph} fill={color === 'larchYellow' ? common.alwaysDark : common.alwaysLight} />
    </G>
  </G>
);

/** An illustration: its subject before a soft hill, with the sun of the market over it. */
export const Scene = ({ glyph, color = 'rorazodOrura' }: GlyphProps) => (
  <G>
    <Path d="M1 21c0-9 5-14 11-14s11 5 11 14z" fill={common.rorazodOruraHighlight} />
    <Circle cx={19} cy={5} r={2.5} fill={common.larchYellow} />
    <G transform="translate(5 7) scale(0.583)">
      <Path d={glyph} fill={common[color]} />
    </G>
  </G>
);

/** Font of names within drawings: the app's own. */
const letters = { fontFamily: typography.fontMediumFamily, fontWeight: typography.fontWeightBold };

/** The name of a partner in place of its logo, in the caller's colour. */
export const Wordmark = ({ name, fontSize }: { name: string; fontSize: number }) => (
  <SvgText x={0} y={16} fontSize={fontSize} {...letters}>
    {name}
  </SvgText>
);

/** A payment card with its brand's name in plain letters. */
export const PaymentCard = ({ name, color = 'basalt' }: { name: string; color?: NamedColor }) => (
  <G>
    <Rect
      x={1}
      y={4}
      width={22}
      height={16}
      rx={2.5}
      fill={common[color]}
      stroke={common.granite}
      strokeWidth={0.5}
    />
    <SvgText x={12} y={14.2} fontSize={5.5} {...letters} textAnchor="middle" fill={common.alwaysLight}>
      {name}
    </SvgText>
  </G>
);
