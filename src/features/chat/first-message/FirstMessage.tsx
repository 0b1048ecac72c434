import { Formik } from 'formik';
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { object, string } from 'yup';
import { usePremiumChatExperience } from '@/config/experiments/features';
import { useCursorIn } from '@/frame/useCursorIn';
import { usePresentError } from '@/frame/usePresentError';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { afterPaint } from '@/platform/screen/afterPaint';
import { refocusScreen } from '@/platform/screen/refocusScreen';
import { isSessionOf } from '@/state/session/isSessionOf';
import { type DiscussionData, useDiscussionData } from '../discussion/DiscussionDataContext';
import { useBeginDiscussion } from '../discussion/useBeginDiscussion';
import { PremiumChatBanner } from '../PremiumChatBanner';
import { createFirstSendId } from '../sending/createFirstSendId';
import { useDraftMessage } from '../sending/useDraftMessage';
import { usePostFirstMessage } from '../sending/usePostFirstMessage';
import { BuyerFastResponse } from './BuyerFastResponse';
import { ClickToCallButton } from './ClickToCallButton';
import { firstMessageMessages as messages } from './firstMessage.messages';
import { useAskAfterFirstMessage } from './useAskAfterFirstMessage';
import { useTrackFirstMessage } from './useTrackFirstMessage';

/** Suggestions replace each other; what somebody has written stays. */
function addSuggestion(
  written: string,
  suggestion: string,
  suggestions: DiscussionData['suggestedMessages'],
) {
  const isOwnText = written.trim() && !suggestions.some(({ text }) => text === written);
  return isOwnText ? `${written.trimEnd()} ${suggestion}` : suggestion;
}

interface FirstMessageProps {
  /** Called after the message is sent, unless something was asked then. */
  onSent: () => void;
  testId?: string;
}

/** Begins the conversation about a listing. Once that is there, the screen shows it in this form's place. */
export function FirstMessage({ onSent, testId }: FirstMessageProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { conversationKey, listing, seller, suggestedMessages, userId, onRefetch } = useDiscussionData();
  const presentError = usePresentError();
  const takesProfiles = Boolean(listing?.isAutosPost && seller?.allowBuyerProfile);
  const [isFocused, setFocused] = useState(false);
  const { premiumChatEnabled } = usePremiumChatExperience();
  const { getDraftMessageValue, saveDraftMessageValue, clearDraftMessageValue } = useDraftMessage();
  const [initialValues] = useState(() => ({ text: getDraftMessageValue() }));
  const [isSent, setIsSent] = useState(false);
  const field = useRef<TextInputInstance>(null);
  useCursorIn(field);
  const postFirstMessage = usePostFirstMessage();
  const trackFirstMessage = useTrackFirstMessage();
  const beginDiscussion = useBeginDiscussion();
  const askAfterFirstMessage = useAskAfterFirstMessage(takesProfiles, onSent);

  async function send({ text }: { text: string }) {
    const suggestion = suggestedMessages.find((candidate) => candidate.text === text);
    const sendId = createFirstSendId(conversationKey, text);
    let id: string;
    try {
      id = await postFirstMessage({ text, suggestedMessageId: suggestion?.id, sendId });
    } catch (error) {
      presentError({ error });
      return;
    }
    trackFirstMessage(suggestion !== undefined);
    // The session may have ended: the rest would show the message to whoever has signed in since.
    if (!isSessionOf(userId)) return;
    clearDraftMessageValue();
    setIsSent(true);
    await onRefetch(true);
    beginDiscussion({ id, text, sendId });
    afterPaint(refocusScreen);
    await askAfterFirstMessage();
  }

  const validationSchema = object({
    text: string().trim().required(formatMessage(messages.fieldRequired)),
  });
  return (
    <Formik initialValues={initialValues} validationSchema={validationSchema} onSubmit={send}>
      {({ isSubmitting, setFieldValue, values }) => (
        <Form testId={testId} cx={styles.root}>
          <PremiumChatBanner isNewChat testId={testId} />
          <Box cx={styles.suggestions}>
            {suggestedMessages.map(({ id, text }) => (
              <Button
                key={id}
                size="small"
                onClick={() => {
                  const next = addSuggestion(values.text, text ?? '', suggestedMessages);
                  setFieldValue('text', next);
                  saveDraftMessageValue(next);
                }}
              >
                {text}
              </Button>
            ))}
          </Box>
          <TextField
            name="text"
            label={formatMessage(premiumChatEnabled ? messages.newPremiumMessage : messages.newMessage)}
            InputProps={{
              multiline: true,
              rows: 4,
              rowsMax: 8,
              inputRef: field,
              placeholder: formatMessage(messages.placeholder),
              onChange: ({ target }) => saveDraftMessageValue(target.value),
              onFocus: () => setFocused(true),
              onBlur: () => setFocused(false),
            }}
          />
          {takesProfiles && <BuyerFastResponse inputFocused={isFocused} testId="ChatBuyerFastResponse" />}
          <SubmitButton loading={false} disabled={isSubmitting} fullWidth>
            {formatMessage(isSent ? messages.sent : isSubmitting ? messages.sending : messages.send)}
          </SubmitButton>
          {listing && seller?.clickToCallEnabled && (
            <ClickToCallButton listingId={listing.id} sellerId={seller.id ?? ''} />
          )}
        </Form>
      )}
    </Formik>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexGrow: 1, paddingVertical: spacing(2) },
  suggestions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
}));
