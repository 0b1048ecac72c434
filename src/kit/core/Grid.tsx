import { createContext, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import { Box, type BoxProps } from './Box';
import { useTheme } from './theme/useTheme';

export interface GridProps extends BoxProps {
  container?: boolean;
  item?: boolean;
  direction?: 'row' | 'column';
  /** Gap between the items, in spacing units. */
  spacing?: number;
  /** The item's share of the 12 columns, or true for the rest of the row. */
  xs?: number | true;
  justify?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
  alignContent?: ViewStyle['alignContent'];
  wrap?: 'wrap' | 'nowrap';
}

/** Half the gap of the surrounding row: each item keeps it free on both sides, so that shares add up. */
const GutterContext = createContext(0);

const widthOf = (xs: GridProps['xs']): ViewStyle | undefined => {
  if (xs === undefined) return undefined;
  return xs === true ? { flex: 1, minWidth: 0 } : { width: `${(xs / 12) * 100}%` };
};

/** Rows of items on a grid of 12 columns, or a column of items with equal gaps. */
export function Grid({
  container = false,
  item = false,
  direction = 'row',
  spacing = 0,
  xs,
  justify,
  alignItems,
  alignContent,
  wrap = 'wrap',
  cx,
  ...props
}: GridProps) {
  const theme = useTheme();
  const outerGutter = useContext(GutterContext);
  const gap = theme.spacing(spacing);
  const gutter = direction === 'row' ? gap / 2 : 0;

  const itemStyle = item && [widthOf(xs), outerGutter > 0 && { paddingHorizontal: outerGutter }];
  if (!container) return <Box {...props} cx={[itemStyle, cx]} />;

  const containerStyle: ViewStyle = {
    flexDirection: direction,
    flexWrap: direction === 'row' ? wrap : 'nowrap',
    justifyContent: justify,
    alignItems,
    alignContent,
    rowGap: gap,
    ...(gutter > 0 && { marginHorizontal: -gutter }),
  };
  return (
    <GutterContext value={gutter}>
      <Box {...props} cx={[itemStyle, containerStyle, cx]} />
    </GutterContext>
  );
}
