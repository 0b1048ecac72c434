import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { Service } from './Service';

const MOST = 2;

interface ServicePillsProps {
  pills: NonNullable<Service['pills']>;
  cx?: Cx;
  testId?: string;
}

/** The first things that speak for a provider. */
export function ServicePills({ pills, cx, testId = 'ServicePills' }: ServicePillsProps) {
  const styles = useStyles();
  if (pills.length === 0) return null;
  return (
    <Box cx={[styles.row, cx]} testId={testId}>
      {pills.slice(0, MOST).map(({ key, label }) => (
        <Box key={key} cx={styles.pill}>
          <Box cx={styles.dot} />
          <Text variant="tertiaryBody1">{label}</Text>
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: spacing(1) },
  pill: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.primary.main },
}));
