import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { quillotMessages } from './quillot.messages';
import { Circle, Ellipse, G, Path, Rect } from './svg/elements';
import { Svg, type SvgProps } from './svg/Svg';
import { useTheme } from './theme/useTheme';

export type QuillotVariant = 'error' | 'notfound' | 'maintenance' | 'unauthorized';

export interface QuillotProps extends Pick<SvgProps, 'cx' | 'testId' | 'ref'> {
  variant?: QuillotVariant;
  /** Says what has happened, where the usual words don't. */
  'aria-label'?: string;
  'aria-hidden'?: boolean;
}

/** Width and height of each drawing, and where the parcel stands in it. */
const boxes: Record<QuillotVariant, [number, number, string]> = {
  error: [120, 147, 'translate(-10 15)'],
  notfound: [102, 148, 'translate(-20 26) scale(.92)'],
  maintenance: [132, 178, 'translate(-25 7) scale(1.3)'],
  unauthorized: [120, 147, 'translate(-16 15)'],
};

/** A parcel that has had a bad day; what it holds or wears tells what happened. */
export function Quillot({
  variant = 'error',
  'aria-label': label,
  'aria-hidden': isHidden = false,
  ...props
}: QuillotProps) {
  const { formatMessage } = useIntl();
  const { common, warning } = useTheme().palette;
  const line = { fill: 'none', stroke: common.obsidian, strokeWidth: 3, strokeLinecap: 'round' } as const;

  const mouths: Record<QuillotVariant, string> = {
    error: 'M62 88q8-7 16 0',
    notfound: 'M66 87h8',
    maintenance: 'M62 84q8 7 16 0',
    unauthorized: 'M62 86h16',
  };
  const things: Record<QuillotVariant, ReactNode> = {
    error: <Path d="M36 30l-8-10M70 22V8M104 30l8-10" {...line} stroke={warning.main} />,
    notfound: (
      <G>
        <Circle cx={112} cy={84} r={13} {...line} fill={common.crystal} />
        <Path d="M121 94l9 10" {...line} strokeWidth={5} />
      </G>
    ),
    maintenance: (
      <G>
        <Path d="M44 42a26 20 0 0 1 52 0z" fill={common.larchYellow} />
        <Rect x={38} y={40} width={64} height={6} rx={3} fill={common.larchYellowPressed} />
      </G>
    ),
    unauthorized: (
      <G>
        <Path d="M102 84v-7a9 9 0 0 1 18 0v7" {...line} />
        <Rect x={97} y={83} width={28} height={22} rx={4} fill={common.larchYellow} />
        <Circle cx={111} cy={94} r={3} fill={common.obsidian} />
      </G>
    ),
  };

  const [width, height, place] = boxes[variant];
  return (
    <Svg
      viewBox={`0 0 ${width} ${height}`}
      width={width}
      height={height}
      title={isHidden ? undefined : (label ?? formatMessage(quillotMessages[variant]))}
      {...props}
    >
      <G transform={place}>
        <Ellipse cx={70} cy={120} rx={46} ry={6} fill={common.limestone} />
        <Rect x={34} y={42} width={72} height={72} rx={8} fill={common.rorazodOruraHover} />
        <Path d="M34 50a8 8 0 0 1 8-8h56a8 8 0 0 1 8 8v6H34z" fill={common.rorazodOruraPressed} />
        <Rect x={62} y={42} width={16} height={20} fill={common.crystal} />
        <Circle cx={57} cy={76} r={4} fill={common.obsidian} />
        <Circle cx={83} cy={76} r={4} fill={common.obsidian} />
        <Path d={mouths[variant]} {...line} />
        {things[variant]}
      </G>
    </Svg>
  );
}
