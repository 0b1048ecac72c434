import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDArrowReply } from '@/kit/native/icons/LDArrowReply';
import { LDSVG } from '@/kit/native/LDSVG';

interface InboxRowTitleProps {
  title: string;
  displayDate: string;
  /** True if the user has written the last message. */
  replyIndicatorVisible: boolean;
  testId: string;
}

export function InboxRowTitle({ title, displayDate, replyIndicatorVisible, testId }: InboxRowTitleProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Box cx={styles.title}>
        <Text variant="primaryBody1" noWrap cx={styles.text} testId={`${testId}.title`}>
          {title}
        </Text>
        {replyIndicatorVisible && (
          <LDSVG localSVG={LDArrowReply} tint="link" baseTestID={`${testId}.replyIcon`} />
        )}
      </Box>
      <Text variant="tertiaryBody2" color="secondary" align="right" testId={`${testId}.date`}>
        {displayDate}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  title: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
}));
