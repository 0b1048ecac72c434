import { Defs, G, LinearGradient, Path, Stop, SvgText } from '../svg/elements';
import { typography } from '../theme/typography';

const rainbow = ['#E40303', '#FF8C00', '#FFED00', '#008026', '#24408E', '#732982'];

export interface NameLogoProps {
  lines: readonly string[];
  /** Font size with which the longest line fills the box. */
  fontSize: number;
  /** Left edge, upper edge, width and height of the box. */
  box: readonly [number, number, number, number];
  /** Space kept free at both sides. */
  margin?: number;
  color: string;
  isRainbow?: boolean;
}

/** The sign, a price tag that is also a leaf, with the name beside it. */
export function NameLogo({
  lines,
  fontSize,
  box: [left, top, width, height],
  margin = 0,
  color,
  isRainbow = false,
}: NameLogoProps) {
  const sign = fontSize * 0.9 * lines.length;
  const textLeft = margin + sign + fontSize * 0.22;
  const middle = top + height / 2;
  return (
    <>
      {isRainbow && (
        <Defs>
          <LinearGradient id="logo-rainbow" x1="0" y1="0" x2="0" y2="1">
            {rainbow.map((shade, index) => (
              <Stop key={shade} offset={index / (rainbow.length - 1)} stopColor={shade} />
            ))}
          </LinearGradient>
        </Defs>
      )}
      <G transform={`translate(${left + margin} ${middle - sign / 2}) scale(${sign / 18})`}>
        <Path
          fill={isRainbow ? 'url(#logo-rainbow)' : color}
          fillRule="evenodd"
          d="M0 0h10c5 0 8 3 8 8v10H8c-5 0-8-3-8-8zM5 3a2 2 0 1 0 0 4a2 2 0 0 0 0-4z"
        />
      </G>
      {lines.map((line, index) => (
        <SvgText
          key={line}
          x={left + textLeft}
          y={middle + fontSize * (0.36 + index - (lines.length - 1) / 2)}
          fill={color}
          fontFamily={typography.fontMediumFamily}
          fontWeight={typography.fontWeightBold}
          fontSize={fontSize}
          // Fits the last line into the box, also in another font, before the app's own has loaded.
          {...(index === lines.length - 1 && { textLength: width - margin - textLeft })}
        >
          {line}
        </SvgText>
      ))}
    </>
  );
}
