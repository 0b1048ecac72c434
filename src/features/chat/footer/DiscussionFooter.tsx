import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { usePremiumChatExperience } from '@/config/experiments/features';
import { useExperiment } from '@/config/experiments/useExperiment';
import { ChatInput } from '@/domain/chat/ChatInput';
import { PreviewCard } from '@/domain/chat/PreviewCard';
import { useLinkPreview } from '@/domain/chat/useLinkPreview';
import { useLinkPreviewCard } from '@/domain/chat/useLinkPreviewCard';
import { useCursorIn } from '@/frame/useCursorIn';
import { usePresentError } from '@/frame/usePresentError';
import { Box } from '@/kit/core/Box';
import { useIsKeyboardShown } from '@/kit/core/hooks/useIsKeyboardShown';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { MessagesRoute } from '@/navigation/routes/messages';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useDiscussionParams } from '../discussion/useDiscussionParams';
import { useChatAnalytics } from '../header/useChatAnalytics';
import { PremiumChatBanner } from '../PremiumChatBanner';
import { useDraftMessage } from '../sending/useDraftMessage';
import { usePostMessage } from '../sending/usePostMessage';
import { useSendPhoto } from '../sending/useSendPhoto';
import { footerMessages as messages } from './footer.messages';
import { QuickRepliesHorizontalButtons } from './QuickRepliesHorizontalButtons';

/** Where the user writes, also the first message to somebody who offers no listing. */
export function DiscussionFooter({ onSent }: { onSent: () => void }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { discussion, listing, onRefetch } = useDiscussionData();
  const { logClickSuggestMeetup } = useChatAnalytics();
  const { firstMessagePlaceholder } = useDiscussionParams();
  const { premiumChatEnabled } = usePremiumChatExperience();
  const isKeyboardShown = useIsKeyboardShown();
  const field = useRef<TextInputInstance>(null);
  const presentError = usePresentError();
  useCursorIn(field);
  const { getDraftMessageValue, saveDraftMessageValue, clearDraftMessageValue } = useDraftMessage();
  const [text, setText] = useState(getDraftMessageValue);
  const { enabled: showsLinks, chat_draft_delay: pause } = useExperiment('loop_chat_unfurler').value;
  const { checkInput, linkPreviews, loading } = useLinkPreview(pause, showsLinks ? text : '');
  const linkCard = useLinkPreviewCard(linkPreviews[0], loading);
  const postMessage = usePostMessage();
  const sendPhoto = useSendPhoto();

  function change(next: string) {
    setText(next);
    saveDraftMessageValue(next);
    if (showsLinks) checkInput(next);
  }

  async function send({ textInput }: { textInput: string }) {
    clearDraftMessageValue();
    try {
      if (await postMessage(textInput)) onSent();
    } catch (error) {
      presentError({ error });
      throw error;
    }
  }

  const buyerId = discussion?.buyerId;
  const itemId = listing?.itemId;
  function suggestMeetup(meetup: { itemId: string; buyerId: string }) {
    logClickSuggestMeetup();
    const refetch = () => onRefetch(true, onSent);
    LDNavigation.navigateToRoute(MessagesRoute.SuggestMeetup, { ...meetup, refetch });
  }

  const canSendPhotos = discussion && discussion.shippingSummary?.canSendPhotos !== false;
  const quickReplies = discussion?.quickReplies ?? [];
  const usualPlaceholder = formatMessage(
    premiumChatEnabled ? messages.inputPremiumPlaceholder : messages.inputPlaceholder,
  );
  return (
    <>
      {quickReplies.length > 0 && !isKeyboardShown && (
        <QuickRepliesHorizontalButtons
          quickReplies={quickReplies}
          onSelect={(message) => change(text + message)}
        />
      )}
      {!isKeyboardShown && <PremiumChatBanner isNewChat={false} testId="DiscussionFooter" />}
      {linkCard && (
        <Box cx={styles.link}>
          <PreviewCard {...linkCard} testId="DiscussionFooter.LinkPreview" />
        </Box>
      )}
      <ChatInput
        testId="DiscussionFooter"
        defaultValue={text}
        onChange={change}
        onSend={send}
        onMeetup={
          buyerId && itemId
            ? () => suggestMeetup({ itemId: String(itemId), buyerId: String(buyerId) })
            : undefined
        }
        onCamera={canSendPhotos ? sendPhoto : undefined}
        InputProps={{
          inputRef: field,
          placeholder: (!discussion && firstMessagePlaceholder) || usualPlaceholder,
        }}
        cx={{ minHeight: 50 }}
      />
    </>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  link: { padding: spacing(1, 2), borderTopWidth: 1, borderColor: palette.divider },
}));
