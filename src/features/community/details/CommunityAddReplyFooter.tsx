import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ChatInput } from '@/domain/chat/ChatInput';
import { PreviewCard } from '@/domain/chat/PreviewCard';
import { useLinkPreview } from '@/domain/chat/useLinkPreview';
import { useLinkPreviewCard } from '@/domain/chat/useLinkPreviewCard';
import { readUnfinishedForm, useUnfinishedForm } from '@/frame/useUnfinishedForm';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useIsLoggedIn } from '@/state/session/session';
import { CommunityGuidelinesAgreementLink } from '../CommunityGuidelinesAgreementLink';
import type { CommunityPost } from '../post/CommunityPost';
import { useCommunityLinkPreview } from '../useCommunityLinkPreview';
import { detailsMessages as messages } from './details.messages';
import type { SentReply } from './useLocalReplies';
import { useSendReply } from './useSendReply';

interface CommunityAddReplyFooterProps {
  parentPost: CommunityPost;
  autoFocus: boolean;
  isComingFromAnswersNeededScreen: boolean;
  onSuccessfulSend: (reply: SentReply) => void;
  testId?: string;
}

/** Where a question is answered. */
export function CommunityAddReplyFooter({
  parentPost,
  autoFocus,
  isComingFromAnswersNeededScreen,
  onSuccessfulSend,
  testId = 'CommunityAddReplyFooter',
}: CommunityAddReplyFooterProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const inputRef = useRef<TextInputInstance>(null);
  const isLoggedIn = useIsLoggedIn();
  const { navigateToAuth } = useAuthNavigation();
  const form = `reply to ${parentPost.id}`;
  const [unfinished] = useState(() => readUnfinishedForm<{ text: string }>(form)?.text);
  const [text, setText] = useState(unfinished ?? '');
  useUnfinishedForm(form, text ? { text } : undefined);
  const { isEnabled, delay } = useCommunityLinkPreview();
  const { checkInput, linkPreviews, loading } = useLinkPreview(delay);
  const card = useLinkPreviewCard(linkPreviews[0], loading);
  const { sendReply, isSending } = useSendReply({ parentPost, isComingFromAnswersNeededScreen });

  const askForSignIn = () => navigateToAuth({ onSuccessfulAuth: () => inputRef.current?.focus() });

  /** Sends the reply; rejects if that fails, and the field takes the text back. */
  async function send({ textInput }: { textInput: string }) {
    if (!isLoggedIn) {
      askForSignIn();
      throw new Error('Only signed-in people can reply');
    }
    const id = await sendReply(textInput);
    onSuccessfulSend({
      id,
      description: textInput,
      linkPreviews: {
        __typename: 'CommunityPostLinkPreviews',
        titleLinkPreviews: null,
        descriptionLinkPreviews: linkPreviews,
      },
    });
  }

  return (
    <ScreenFooter testId={testId}>
      {isEnabled && card && <PreviewCard {...card} cx={styles.card} testId={`${testId}.LinkPreview`} />}
      {text !== '' && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.rules}>
          <CommunityGuidelinesAgreementLink />
        </Animated.View>
      )}
      <ChatInput
        defaultValue={unfinished}
        onSend={send}
        isSending={isSending}
        onChange={(next) => {
          setText(next);
          if (isEnabled) checkInput(next);
        }}
        InputProps={{
          inputRef,
          autoFocus: autoFocus && isLoggedIn,
          placeholder: formatMessage(messages.addAReply),
          'aria-label': formatMessage(messages.addAReply),
          testId: `${testId}.Input`,
        }}
        cx={styles.input}
        testId={testId}
      />
      {!isLoggedIn && (
        <ButtonBase
          aria-label={formatMessage(messages.signIn)}
          feedback={false}
          onClick={askForSignIn}
          cx={styles.cover}
          testId={`${testId}.SignIn`}
        />
      )}
    </ScreenFooter>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  card: { margin: spacing(1, 2) },
  rules: { padding: spacing(1, 2), borderTopWidth: 1, borderColor: palette.divider },
  input: { minHeight: 50 },
  cover: { position: 'absolute', inset: 0 },
}));
