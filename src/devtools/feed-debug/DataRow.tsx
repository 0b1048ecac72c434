import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** A name and what belongs to it, which can be copied. */
export function DataRow({ label, value }: { label: string; value: string }) {
  const styles = useStyles();
  return (
    <Box cx={styles.row}>
      <Text>{label}</Text>
      <Text selectable align="right" cx={styles.value}>
        {value}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing(2),
    paddingVertical: spacing(1),
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  value: { flexShrink: 1 },
}));
