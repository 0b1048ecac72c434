import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Pinned } from '@/kit/core/icons/Pinned';
import { UnreadBubble } from '@/kit/core/icons/UnreadBubble';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InboxRowContent } from './InboxRowProps';
import { InboxRowTitle } from './InboxRowTitle';
import { unreadCountMessage } from './row.messages';

interface InboxRowTextsProps {
  row: InboxRowContent;
  title: string;
  text: string;
  testId: string;
}

/** Who has written what, in two lines; a notice without a title is shown whole. */
export const InboxRowTexts = (props: InboxRowTextsProps) =>
  props.title ? <MessageTexts {...props} /> : <NoticeTexts {...props} />;

function MessageTexts({ row, title, text, testId }: InboxRowTextsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { read, groupedUnreadCount } = row;
  return (
    <Box cx={styles.root}>
      <InboxRowTitle
        title={title}
        displayDate={row.displayDate}
        replyIndicatorVisible={row.repliedIndicatorVisible}
        testId={testId}
      />
      <Box cx={styles.line}>
        <Text
          variant={read ? 'secondaryBody2' : 'secondaryBody1'}
          noWrap
          cx={styles.text}
          testId={`${testId}.content`}
        >
          {text}
        </Text>
        {row.showPinned && <Pinned fontSize="small" />}
        {groupedUnreadCount === undefined ? (
          <UnreadDot read={read} />
        ) : (
          <>
            {groupedUnreadCount > 0 && <UnreadBubble fontSize="small" color="primary" />}
            <Text variant="secondaryBody2" testId={`${testId}.unreadCount`}>
              {formatMessage(unreadCountMessage, { groupedUnreadCount })}
            </Text>
          </>
        )}
      </Box>
    </Box>
  );
}

function NoticeTexts({ row: { read, displayDate }, text, testId }: InboxRowTextsProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Text variant={read ? 'secondaryBody2' : 'secondaryBody1'} testId={`${testId}.content`}>
        {text}
      </Text>
      <Box cx={styles.line}>
        <Text variant="tertiaryBody2" color="secondary" cx={styles.text} testId={`${testId}.date`}>
          {displayDate}
        </Text>
        <UnreadDot read={read} />
      </Box>
    </Box>
  );
}

function UnreadDot({ read }: { read: boolean }) {
  const styles = useStyles();
  return read ? null : <Box cx={styles.dot} />;
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  /** The texts are at least as high as the avatar beside them. */
  root: { flex: 1, minWidth: 0, minHeight: 56, justifyContent: 'space-evenly', gap: spacing(0.5) },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  text: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.text.link },
}));
