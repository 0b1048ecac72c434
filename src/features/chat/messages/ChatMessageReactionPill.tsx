import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ChatMessageReactionPillProps {
  reaction: string;
  isOwnMessage: boolean;
}

/** Hangs over the lower edge of the bubble that it answers. */
export function ChatMessageReactionPill({ reaction, isOwnMessage }: ChatMessageReactionPillProps) {
  const styles = useStyles();
  return (
    <Box testId="ChatMessageReactionPill" cx={[styles.root, isOwnMessage ? styles.own : styles.others]}>
      <Text variant="tertiaryBody2">{reaction}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    position: 'absolute',
    bottom: -12,
    paddingHorizontal: spacing(0.75),
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadiusPill,
    backgroundColor: palette.background.default,
  },
  own: { left: spacing(1) },
  others: { right: spacing(1) },
}));
