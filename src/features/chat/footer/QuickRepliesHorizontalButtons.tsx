import { ScrollView } from 'react-native';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { DiscussionView } from '../discussion/transformDiscussion';

interface QuickRepliesHorizontalButtonsProps {
  quickReplies: DiscussionView['quickReplies'];
  onSelect: (message: string) => void;
}

/** The seller's ready answers. A press writes one into the field. */
export function QuickRepliesHorizontalButtons({
  quickReplies,
  onSelect,
}: QuickRepliesHorizontalButtonsProps) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      testID="QuickRepliesHorizontalButtons"
      style={styles.root}
      contentContainerStyle={styles.content}
    >
      {quickReplies.map(({ replyId, title, message }) => (
        <Button key={replyId} size="small" variant="secondary" onClick={() => onSelect(message ?? '')}>
          {title}
        </Button>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexGrow: 0, flexShrink: 0 },
  content: { gap: spacing(1), padding: spacing(0, 2, 1) },
}));
