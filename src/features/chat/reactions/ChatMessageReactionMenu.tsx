import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ChatMessageReactionMenuProps {
  reactions: readonly string[];
  currentMessageReaction?: string;
  onTapReactionButton: (reaction: string) => void;
}

export function ChatMessageReactionMenu({
  reactions,
  currentMessageReaction,
  onTapReactionButton,
}: ChatMessageReactionMenuProps) {
  const styles = useStyles();
  return (
    <Box testId="ChatMessageReactionMenu" cx={styles.root}>
      {reactions.map((reaction) => {
        const isCurrent = reaction === currentMessageReaction;
        return (
          <ButtonBase
            key={reaction}
            aria-pressed={isCurrent}
            onClick={() => onTapReactionButton(reaction)}
            cx={[styles.reaction, isCurrent && styles.current]}
          >
            <Text variant="h3">{reaction}</Text>
          </ButtonBase>
        );
      })}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, touchTarget, shape }) => ({
  root: { flexDirection: 'row', justifyContent: 'space-between' },
  reaction: {
    width: touchTarget,
    height: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadiusPill,
  },
  current: { backgroundColor: palette.common.limestone },
}));
