import { Box } from '../Box';
import { CheckOutlined } from '../icons/CheckOutlined';
import { Text } from '../Text';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';

export interface ValuePoint {
  /** Title, unique within the list. */
  title: string;
  subtitle: string;
}

/** Advantages of something, point by point. */
export function IconList({ list, cx }: { list: readonly ValuePoint[]; cx?: Cx }) {
  const styles = useStyles();
  return (
    <Box cx={[styles.root, cx]}>
      {list.map(({ title, subtitle }) => (
        <Box key={title} cx={styles.point}>
          <CheckOutlined color="primary" cx={styles.icon} />
          <Box cx={styles.texts}>
            <Text variant="primaryBody1">{title}</Text>
            <Text variant="secondaryBody2" color="secondary">
              {subtitle}
            </Text>
          </Box>
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  point: { flexDirection: 'row', gap: spacing(2) },
  icon: { width: 32, height: 32 },
  texts: { flex: 1 },
}));
