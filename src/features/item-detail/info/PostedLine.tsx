import { Box } from '@/kit/core/Box';
import { Clock } from '@/kit/core/icons/Clock';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface PostedLineProps {
  postedText?: string;
  locationText?: string | null;
  showClock?: boolean;
  testId?: string;
}

/** Line with the time and place of a post. */
export function PostedLine({ postedText, locationText, showClock = true, testId }: PostedLineProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      {showClock && <Clock fontSize="small" />}
      <Text selectable color="secondary" cx={styles.text}>
        {[postedText, locationText].filter(Boolean).join(' ')}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  text: { flexShrink: 1 },
}));
