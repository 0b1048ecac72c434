import { createSvgIcon } from '../icons/createSvgIcon';
import { Circle, G, Path } from '../svg/elements';
import { namedColors } from '../theme/namedColors';
import { useTheme } from '../theme/useTheme';

const { light } = namedColors;

const TICK = 'M7.5 12.5l3 3 6-6.5';
const SHIELD = 'M12 5.5l5.5 2v4c0 3.5-2.3 5.8-5.5 7-3.2-1.2-5.5-3.5-5.5-7v-4z';
const STALL = 'M7 11l1.2-3.5h7.6L17 11zM8 12h8v5H8z';
const WHEEL = 'M6.5 14.5v-2l2-3.5h7l2 3.5v2z';

interface MarkProps {
  color: string;
  glyph: string;
  isLine?: boolean;
  ink?: string;
}

/** A disc with a light rim, so that it stands out from any photo; it looks the same on a dark page. */
const Mark = ({ color, glyph, isLine = false, ink = light.alwaysLight }: MarkProps) => (
  <G>
    <Circle cx={12} cy={12} r={11} fill={color} stroke={light.alwaysLight} strokeWidth={2} />
    <Path d={glyph} fill={isLine ? 'none' : ink} stroke={isLine ? ink : 'none'} strokeWidth={2} />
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

export const Verified = createSvgIcon(<Mark color="#00A87E" glyph={TICK} isLine />, 'Verified');
export const Certalo = createSvgIcon(<Mark color={light.glacialBlue} glyph={SHIELD} />, 'Certalo');
export const CertaloAlt = createSvgIcon(<Mark color={light.rorazodOrura} glyph={SHIELD} />, 'CertaloAlt');
export const Business = createSvgIcon(<Mark color={light.black} glyph={STALL} />, 'Business');
export const ProSeller = createSvgIcon(<Mark color={light.businessBlue} glyph={STALL} />, 'ProSeller');
export const Motors = createSvgIcon(
  <Mark color={light.larchYellow} ink={light.alwaysDark} glyph={WHEEL} />,
  'Motors',
);
export const PremiumRing = createSvgIcon(<Ring />, 'PremiumRing', '0 0 72 72');
export const PremiumBusiness = createSvgIcon(<Ring glyph={STALL} />, 'PremiumBusiness', '0 0 72 72');
export const PremiumCertalo = createSvgIcon(<Ring glyph={SHIELD} />, 'PremiumCertalo', '0 0 72 72');
