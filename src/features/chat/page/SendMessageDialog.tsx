import { type Ref, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogPage } from '@/kit/core/dialog/DialogPage';
import { useOpeningKey } from '@/kit/core/dialog/useOpeningKey';
import { FormField } from '@/kit/core/form/FormField';
import { getEventValue } from '@/kit/core/form/fieldEvent';
import { Input } from '@/kit/core/form/Input';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Text } from '@/kit/core/Text';
import { StatusOverlay } from '@/kit/native/status/StatusOverlay';
import { ChatHeader, type ChatProfile } from '../header/ChatHeader';
import { sendMessageDialogMessages as messages } from './chatPage.messages';
import { ItemThumbnail, type ItemThumbnailProps } from './ItemThumbnail';

interface SuggestedMessage {
  message: string;
}

export interface SendMessageDialogProps {
  open: boolean;
  suggestedMessages?: readonly SuggestedMessage[];
  onSubmit: (message: SuggestedMessage) => Promise<{ error?: { message: string } | null }>;
  onClose: () => void;
  /** Whom it goes to, and what it is about: shown on phones. */
  ProfileProps?: ChatProfile;
  onProfileClick?: () => void;
  ItemProps?: ItemThumbnailProps;
  onItemClick?: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const TITLE_ID = 'reportDialog-dialog-title';
const FIELD_ID = 'SendMessageDialogPropsCustomMessage';
const SHOWN_FOR = 2000;

/** Sends one message, a suggested one or one of the user's own. */
export const SendMessageDialog = (props: SendMessageDialogProps) => (
  <Message key={useOpeningKey(props.open)} {...props} />
);

function Message({
  open,
  suggestedMessages,
  onSubmit,
  onClose,
  ProfileProps,
  onProfileClick,
  ItemProps,
  onItemClick,
  testId,
  ref,
}: SendMessageDialogProps) {
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();
  const [text, setText] = useState('');
  const [isWriting, setIsWriting] = useState(false);
  const [feedback, setFeedback] = useState('');
  const [sending, setSending] = useState<SuggestedMessage>();
  const [isSent, setIsSent] = useState(false);

  const { run: send, loading } = useSingleAction(async (message: SuggestedMessage) => {
    setSending(message);
    setFeedback('');
    const { error } = await onSubmit(message).catch((reason: Error) => ({ error: reason }));
    setSending(undefined);
    if (error) setFeedback(error.message);
    else setIsSent(true);
  });

  useEffect(() => {
    if (!isSent || !open) return undefined;
    const timer = setTimeout(onClose, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isSent, open, onClose]);

  return (
    <Dialog
      ref={ref}
      variant="drawer"
      fullScreen={isMobile}
      open={open}
      onClose={onClose}
      aria-labelledby={TITLE_ID}
      BackdropProps={{ testId: testId && `backdrop-${testId}` }}
      testId={testId}
    >
      <DialogPage
        title={formatMessage(messages.dialogTitle)}
        titleId={TITLE_ID}
        onClose={onClose}
        scrollable
        testId={testId}
        actions={
          isWriting && (
            <Button
              fullWidth
              variant="primary"
              loading={loading}
              disabled={text.trim() === ''}
              onClick={() => send({ message: text.trim() })}
            >
              {formatMessage(messages.sendMessageButton)}
            </Button>
          )
        }
      >
        {isMobile && ProfileProps && onProfileClick && (
          <>
            <ChatHeader
              ProfileProps={ProfileProps}
              onProfileClick={onProfileClick}
              item={ItemProps && <ItemThumbnail {...ItemProps} onClick={onItemClick} />}
            />
            <Divider />
          </>
        )}
        {!isWriting && suggestedMessages && (
          <>
            <Text variant="primaryBody1">{formatMessage(messages.suggestedMessageTitle)}</Text>
            {suggestedMessages.map((suggestion) => (
              <Button
                key={suggestion.message}
                variant="secondary"
                loading={sending === suggestion}
                onClick={() => send(suggestion)}
              >
                {suggestion.message}
              </Button>
            ))}
          </>
        )}
        <FormField id={FIELD_ID} label={formatMessage(messages.newMessage)} error={feedback}>
          <Input
            id={FIELD_ID}
            aria-label={formatMessage(messages.newMessage)}
            multiline
            rows={isWriting ? 3 : 1}
            value={text}
            error={feedback !== ''}
            onFocus={() => setIsWriting(true)}
            onChange={(event) => {
              const next = String(getEventValue(event));
              setText(next);
              setFeedback(next.trim() === '' ? formatMessage(messages.emptyMessageFeedback) : '');
            }}
          />
        </FormField>
      </DialogPage>
      {/* The status overlay is within the dialog: iPhones show no second one while the first leaves. */}
      {isSent && (
        <StatusOverlay status="success" title={formatMessage(messages.messageSent)} onPress={onClose} />
      )}
    </Dialog>
  );
}
