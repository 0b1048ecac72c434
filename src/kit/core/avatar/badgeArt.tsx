import { createSvgIcon } from '../icons/createSvgIcon';
import { Circle, G, Path, Rect, SvgText } from '../svg/elements';
import { namedColors } from '../theme/namedColors';
import { typography } from '../theme/typography';
import { useTheme } from '../theme/useTheme';

const { light } = namedColors;

const TICK = 'M7.5 12.5l3 3 6-6.5';
const SHIELD = 'M12 5.5l5.5 2v4c0 3.5-2.3 5.8-5.5 7-3.2-1.2-5.5-3.5-5.5-7v-4z';
const STALL = 'M7 11l1.2-3.5h7.6L17 11zM8 12h8v5H8z';

interface MarkProps {
  color: string;
  glyph: string;
  isLine?: boolean;
}

/** A disc with a light rim, so that it stands out from any photo; it looks the same on a dark page. */
const Mark = ({ color, glyph, isLine = false }: MarkProps) => (
  <G>
    <Circle cx={12} cy={12} r={11} fill={color} stroke={light.alwaysLight} strokeWidth={2} />
    <Path
      d={glyph}
      fill={isLine ? 'none' : light.alwaysLight}
      stroke={isLine ? light.alwaysLight : 'none'}
      strokeWidth={2}
    />
  </G>
);

/** A car on a medal with two ribbons, for those who sell cars. */
export const Medal = ({ color }: Pick<MarkProps, 'color'>) => (
  <G>
    <Path d="M4 13L2 34l5.500-3L11 17z" fill="#E16C81" stroke="#D85262" strokeWidth={0.5} />
    <Path d="M16 13l2 21-5.500-3L9 17z" fill="#E5758B" stroke="#D85262" strokeWidth={0.5} />
    <Circle cx={10} cy={10} r={9} fill={color} stroke={light.alwaysLight} strokeWidth={1.5} />
    <Path d="M4.500 13.500v-4L6 9l1-3.500h6L14 9l1.500.5v4z" fill={light.alwaysLight} />
    <Circle cx={6.7} cy={11.2} r={1} fill={color} />
    <Circle cx={13.3} cy={11.2} r={1} fill={color} />
  </G>
);

/** A ring round the whole avatar, with a mark at its lower right where there is more to say. */
function Ring({ glyph }: { glyph?: string }) {
  const { common } = useTheme().palette;
  return (
    <G>
      <Circle cx={36} cy={36} r={34.5} fill="none" stroke={common.premiumIcons} strokeWidth={3} />
      {glyph && (
        <G transform="translate(47 47)">
          <Circle
            cx={12}
            cy={12}
            r={11}
            fill={common.premiumIcons}
            stroke={common.alwaysLight}
            strokeWidth={2}
          />
          <Path d={glyph} fill={common.alwaysLight} />
        </G>
      )}
    </G>
  );
}

const WORD = 'Premium';

/** The ring with its name at the foot. */
function TitledRing() {
  const { common } = useTheme().palette;
  return (
    <G>
      <Ring />
      <Rect x={6} y={63} width={60} height={19} rx={9.5} fill={common.premiumIcons} />
      <SvgText
        x={12}
        y={77}
        textLength={48}
        fill={common.alwaysLight}
        fontFamily={typography.fontMediumFamily}
        fontWeight={typography.fontWeightBold}
        fontSize={12}
      >
        {WORD}
      </SvgText>
    </G>
  );
}

export const Verified = createSvgIcon(<Mark color="#00A87E" glyph={TICK} isLine />, 'Verified');
export const Certalo = createSvgIcon(<Mark color={light.glacialBlue} glyph={SHIELD} />, 'Certalo');
export const CertaloAlt = createSvgIcon(<Mark color={light.rorazodOrura} glyph={SHIELD} />, 'CertaloAlt');
export const Business = createSvgIcon(<Mark color={light.black} glyph={STALL} />, 'Business');
export const ProSeller = createSvgIcon(<Mark color={light.businessBlue} glyph={STALL} />, 'ProSeller');
export const VerifiedAutoDealer = createSvgIcon(
  <Medal color={light.larchYellow} />,
  'VerifiedAutoDealer',
  '0 0 20 36',
);
export const PremiumPurple = createSvgIcon(<TitledRing />, 'PremiumPurple', '0 0 72 83');
export const PremiumRing = createSvgIcon(<Ring />, 'PremiumRing', '0 0 72 72');
export const PremiumBusiness = createSvgIcon(<Ring glyph={STALL} />, 'PremiumBusiness', '0 0 72 72');
export const PremiumCertalo = createSvgIcon(<Ring glyph={SHIELD} />, 'PremiumCertalo', '0 0 72 72');
