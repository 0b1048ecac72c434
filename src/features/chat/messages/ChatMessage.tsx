import type { ChatItem } from '@/data/transforms/chatRows';
import { PreviewCard, type PreviewCardProps } from '@/domain/chat/PreviewCard';
import { Box } from '@/kit/core/Box';
import { AutoLink, type AutoLinkProps } from '@/kit/core/content/AutoLink';
import { AddReaction } from '@/kit/core/icons/AddReaction';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ChatMessageReactionPill } from './ChatMessageReactionPill';
import { ChatMessageWrapper, type ChatMessageWrapperProps } from './ChatMessageWrapper';

export interface ChatMessageProps
  extends Omit<ChatMessageWrapperProps, 'children'>,
    Pick<ChatItem<PreviewCardProps>, 'message' | 'linkPreviewCards'> {
  linkifyPhoneNumbers?: boolean;
  /** Offers a reaction to what the other person wrote. */
  showReactionButton?: boolean;
  isPremium?: boolean;
  AutoLinkProps: Pick<AutoLinkProps, 'onLinkPress'> & Partial<AutoLinkProps>;
}

/** A text bubble. */
export function ChatMessage({
  message,
  linkPreviewCards,
  linkifyPhoneNumbers,
  showReactionButton = false,
  isPremium = false,
  AutoLinkProps: autoLinkProps,
  ...wrapper
}: ChatMessageProps) {
  const styles = useStyles();
  const { variant, reaction, testId } = wrapper;
  const isOwn = variant === 'sender';
  const ink = isOwn ? styles.ownText : styles.othersText;
  const [card] = linkPreviewCards ?? [];
  return (
    <ChatMessageWrapper {...wrapper}>
      <Box cx={styles.row}>
        <Box
          testId={testId && `${testId}-ChatBubble`}
          cx={[styles.bubble, isOwn ? styles.own : styles.others, isOwn && isPremium && styles.premium]}
        >
          {card && <PreviewCard {...card} testId={testId && `${testId}-PreviewCard`} cx={styles.card} />}
          <AutoLink
            text={message}
            phone={linkifyPhoneNumbers}
            textProps={{ cx: [styles.text, ink] }}
            linkProps={{ color: 'inherit', cx: ink }}
            testId={testId && `${testId}-AutoLink`}
            {...autoLinkProps}
          />
          {reaction && <ChatMessageReactionPill reaction={reaction} isOwnMessage={isOwn} />}
        </Box>
        {showReactionButton && !isOwn && (
          <AddReaction
            color="secondary"
            testId={testId && `${testId}.ReactionButton`}
            cx={styles.addReaction}
          />
        )}
      </Box>
    </ChatMessageWrapper>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '80%' },
  bubble: { flexShrink: 1, borderRadius: 16, overflow: 'visible' },
  own: { backgroundColor: palette.primary.main },
  others: { backgroundColor: palette.common.limestone },
  premium: { backgroundColor: palette.common.premiumButton },
  card: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  text: { padding: spacing(1, 1.5), wordBreak: 'break-word' },
  ownText: { color: palette.common.alwaysLight },
  othersText: { color: palette.common.obsidian },
  addReaction: { marginLeft: spacing(1) },
}));
