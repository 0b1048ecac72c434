import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface InboxLabelProps {
  labelText: string;
  /** Something in the tab is new. */
  newIndicator: boolean;
  isActive: boolean;
}

/** What stands on a tab of the inbox. */
export function InboxLabel({ labelText, newIndicator, isActive }: InboxLabelProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Text variant={isActive ? 'primaryBody1' : 'primaryBody2'} cx={isActive ? styles.active : styles.label}>
        {labelText}
      </Text>
      {newIndicator && <Box testId="newIndicator" cx={styles.dot} />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common, text }, spacing }) => ({
  root: { flexDirection: 'row' },
  label: { color: common.basalt },
  active: { color: text.link },
  dot: {
    width: 8,
    height: 8,
    marginTop: -spacing(1),
    marginLeft: -spacing(1),
    borderRadius: 4,
    backgroundColor: common.paintbrushRed,
    // The dot stands beside the last letter, not over it.
    transform: [{ translateX: 8 }],
  },
}));
