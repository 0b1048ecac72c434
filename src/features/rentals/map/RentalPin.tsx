import { formatMoney } from '@/config/format/money';
import { Box } from '@/kit/core/Box';
import { Pin } from '@/kit/core/icons/Pin';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { Rental } from '../Rental';

interface RentalPinProps extends Pick<Rental, 'rent'> {
  selected?: boolean;
  testId?: string;
}

/** Marks a home on the map with its rent. One that is told on request has a plain pin. */
export function RentalPin({ rent, selected = false, testId = 'RentalPin' }: RentalPinProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const color = selected ? common.alwaysDark : common.rorazodOrura;
  if (!rent) return <Pin fontSize="large" htmlColor={color} testId={testId} />;
  return (
    <Box cx={[styles.root, { backgroundColor: color }]} testId={testId}>
      <Text variant="tertiaryBody1" color="inherit" cx={styles.text}>
        {formatMoney(rent)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    paddingHorizontal: spacing(1),
    paddingVertical: spacing(0.5),
    borderRadius: shape.borderRadiusSmall,
    borderWidth: 1,
    borderColor: palette.common.alwaysLight,
  },
  text: { color: palette.common.alwaysLight },
}));
