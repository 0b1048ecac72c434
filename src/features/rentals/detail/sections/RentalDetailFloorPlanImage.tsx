import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Path, Rect } from '@/kit/core/svg/elements';
import { Svg } from '@/kit/core/svg/Svg';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

interface RentalDetailFloorPlanImageProps {
  src?: string | null;
  alt?: string;
  /** Length of each side. */
  size: number;
}

/** The floor plan, or where the landlord has given none, a drawing that stands for one. */
export function RentalDetailFloorPlanImage({ src, alt, size }: RentalDetailFloorPlanImageProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  if (src) {
    return (
      <Image src={src} alt={alt} resizeMode="contain" cx={[styles.plan, { width: size, height: size }]} />
    );
  }
  const line = { fill: 'none', stroke: common.granite, strokeWidth: 2 } as const;
  return (
    <Box cx={[styles.drawing, { width: size, height: size }]} testId="RentalDetailFloorPlanGraphic">
      <Svg viewBox="0 0 48 48" width={size / 2} height={size / 2}>
        <Rect x={4} y={4} width={40} height={40} {...line} />
        <Path d="M22 4V18M22 26V30H4M30 30H44M30 30V44" {...line} />
      </Svg>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  plan: { backgroundColor: 'transparent' },
  drawing: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.quartz,
  },
}));
