import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { type InputProps as FieldProps, Input } from '@/kit/core/form/Input';
import { useForwardRef } from '@/kit/core/hooks/useForwardRef';
import { IconButton } from '@/kit/core/IconButton';
import { PhotoOutlined } from '@/kit/core/icons/PhotoOutlined';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { ReceiptsOutlined } from '@/kit/core/icons/ReceiptsOutlined';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ChatInputSubmitButton } from './ChatInputSubmitButton';
import { chatInputMessages as messages } from './chatInput.messages';
import { keepFocus, sendOnEnter } from './composerKeyboard';

export interface ChatInputProps {
  /** Gets the message as typed. When it rejects, the text stands in the field again. */
  onSend: (values: { textInput: string }) => Promise<unknown>;
  /** Being sent: for messages that show only once the server has them. */
  isSending?: boolean;
  /** Meetup and the handlers below: each adds its button. */
  onMeetup?: () => void;
  onReceipt?: () => void;
  onCamera?: () => void;
  onChange?: (text: string) => void;
  /** Default text: another than before takes the place of what stands in the field. */
  defaultValue?: string;
  InputProps?: FieldProps;
  testId?: string;
  cx?: Cx;
  ref?: Ref<ViewInstance>;
}

/** The field where messages are written. */
export function ChatInput({
  onSend,
  isSending,
  onMeetup,
  onReceipt,
  onCamera,
  onChange,
  defaultValue = '',
  InputProps,
  testId,
  cx,
  ref,
}: ChatInputProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [text, setText] = useState(defaultValue);
  const latestText = useRef(text);
  const field = useForwardRef(InputProps?.inputRef);

  function change(next: string) {
    latestText.current = next;
    setText(next);
    onChange?.(next);
  }

  const replace = useEffectEvent((next: string) => {
    if (next !== latestText.current) change(next);
  });
  useEffect(() => replace(defaultValue), [defaultValue]);

  async function send() {
    if (!text.trim()) {
      field.current?.focus();
      return;
    }
    change('');
    try {
      await onSend({ textInput: text });
    } catch {
      // Failed messages come back into the field, before what was typed since. The caller has said why.
      change([text, latestText.current].filter(Boolean).join('\n'));
    }
  }

  const actions = [
    { name: 'Meetup', label: messages.meetup, Icon: PinOutlined, onClick: onMeetup },
    { name: 'Receipt', label: messages.receipt, Icon: ReceiptsOutlined, onClick: onReceipt },
    { name: 'Camera', label: messages.camera, Icon: PhotoOutlined, onClick: onCamera },
  ].filter(({ onClick }) => onClick);

  return (
    <Box ref={ref} testId={testId} cx={[styles.root, cx]}>
      {actions.length > 0 && (
        <Box cx={styles.actions}>
          {actions.map(({ name, label, Icon, onClick }) => (
            <IconButton
              key={name}
              aria-label={formatMessage(label)}
              testId={testId && `${testId}${name}Button`}
              onClick={onClick}
            >
              <Icon color="primary" />
            </IconButton>
          ))}
        </Box>
      )}
      <Input
        id="chat-input"
        aria-label={formatMessage(messages.inputPlaceholder)}
        placeholder={formatMessage(messages.inputPlaceholder)}
        multiline
        rowsMax={3}
        autoComplete="off"
        {...sendOnEnter(send)}
        {...InputProps}
        inputRef={field}
        value={text}
        onChange={({ target }) => change(target.value)}
        cx={[styles.field, InputProps?.cx]}
      />
      <Box {...keepFocus}>
        <ChatInputSubmitButton
          loading={isSending}
          handleSubmit={send}
          testId={testId && `${testId}SendButton`}
        />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: palette.divider,
    backgroundColor: palette.background.default,
  },
  actions: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    borderRightWidth: 1,
    borderColor: palette.divider,
  },
  field: {
    flex: 1,
    borderWidth: 0,
    boxShadow: 'none',
    paddingHorizontal: spacing(2),
  },
}));
