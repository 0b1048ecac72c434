import type { ReactNode, Ref } from 'react';
import type { ViewInstance } from 'react-native';
import type { ChatSide } from '@/data/transforms/chatRows';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MessageDate } from './MessageDate';
import { MessageStatus, type Status } from './MessageStatus';

export interface ChatMessageWrapperProps {
  id: string;
  variant: ChatSide;
  dateSent?: Date;
  /** Status of the message, shown on own ones only. */
  status?: Status;
  reaction?: string;
  onClick?: (id: string) => void;
  testId?: string;
  cx?: Cx;
  ref?: Ref<ViewInstance>;
  children?: ReactNode;
}

/** What stands around a text or photo: its date above and, if it is an own one, how far it got below. */
export function ChatMessageWrapper({
  id,
  variant,
  dateSent,
  status,
  reaction,
  onClick,
  testId,
  cx,
  ref,
  children,
}: ChatMessageWrapperProps) {
  const styles = useStyles();
  const isOwn = variant === 'sender';
  const side = isOwn ? styles.own : styles.others;
  const look = { testId: testId && `${testId}.MessageButton`, cx: [styles.content, side] };
  const content = (
    <>
      {children}
      {isOwn && status && (
        <MessageStatus
          status={status}
          hasReaction={reaction !== undefined}
          testId={testId && `${testId}.MessageStatus`}
        />
      )}
    </>
  );
  return (
    <Box ref={ref} testId={testId} cx={[styles.root, side, cx]}>
      {dateSent && <MessageDate date={dateSent} isOwn={isOwn} />}
      {onClick ? (
        <ButtonBase {...look} onClick={() => onClick(id)}>
          {content}
        </ButtonBase>
      ) : (
        <Box {...look}>{content}</Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { paddingBottom: spacing(2), gap: spacing(0.5) },
  content: { width: '100%', gap: spacing(0.5) },
  own: { alignItems: 'flex-end' },
  others: { alignItems: 'flex-start' },
}));
