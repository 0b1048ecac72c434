import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PreviewCard } from '@/domain/chat/PreviewCard';
import { useLinkPreview } from '@/domain/chat/useLinkPreview';
import { useLinkPreviewCard } from '@/domain/chat/useLinkPreviewCard';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { readUnfinishedForm, useUnfinishedForm } from '@/frame/useUnfinishedForm';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { Input } from '@/kit/core/form/Input';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { CommunityRoute } from '@/navigation/routes/community';
import { useScreenParams } from '@/navigation/useScreenParams';
import { CommunityGuidelinesAgreementLink } from '../CommunityGuidelinesAgreementLink';
import { CommunityPostUserHeader } from '../post/CommunityPostUserHeader';
import { useCommunityLinkPreview } from '../useCommunityLinkPreview';
import { createMessages as messages } from './create.messages';
import { usePostQuestion } from './usePostQuestion';

const NAME = CommunityRoute.CreateCommunityPost;

const MINIMUM_CHARACTERS = 10;

const QUESTION_FORM = 'question';

interface Question {
  title: string;
  description: string;
}

/** Where somebody asks their neighbors. */
export function CreateCommunityPostScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { prefillLinkPreview = '' } = useScreenParams(NAME) ?? {};
  const { user } = useCurrentUser();
  // Questions about a listing begin with its address: they aren't the one that was left unfinished.
  const isAboutListing = prefillLinkPreview !== '';
  const [unfinished] = useState(() =>
    isAboutListing ? undefined : readUnfinishedForm<Question>(QUESTION_FORM),
  );
  const [title, setTitle] = useState(unfinished?.title ?? '');
  const [description, setDescription] = useState(unfinished?.description ?? prefillLinkPreview);
  const [isTooShort, setIsTooShort] = useState(false);
  const { delay } = useCommunityLinkPreview();
  const titleLinks = useLinkPreview(delay);
  const descriptionLinks = useLinkPreview(delay, prefillLinkPreview);
  const card = useLinkPreviewCard(
    titleLinks.linkPreviews[0] ?? descriptionLinks.linkPreviews[0],
    titleLinks.loading || descriptionLinks.loading,
  );
  const { forget } = useUnfinishedForm(
    isAboutListing ? undefined : QUESTION_FORM,
    title || description ? { title, description } : undefined,
  );
  const postQuestion = usePostQuestion({ isAboutListing, onPosted: forget });
  const question = title.trim();
  useScreenEvents(NAME);

  function submit() {
    if (question.length < MINIMUM_CHARACTERS) setIsTooShort(true);
    else postQuestion.run({ title: question, description: description.trim() || undefined });
  }

  return (
    <Screen name={NAME} testId={NAME}>
      <TitledHeader title={formatMessage(messages.title)} />
      <ScreenContent
        scrollable
        gutter
        ScrollViewProps={{ alwaysBounceVertical: false, contentContainerStyle: styles.content }}
      >
        <Box cx={styles.draft}>
          {user?.profile && <CommunityPostUserHeader poster={user.profile} includeLocation />}
          <Input
            multiline
            autoFocus
            autoCapitalize="sentences"
            aria-label={formatMessage(messages.question)}
            placeholder={formatMessage(messages.question)}
            value={title}
            onChange={({ target }) => {
              setTitle(target.value);
              setIsTooShort(false);
              titleLinks.checkInput(target.value);
            }}
            textCx={styles.titleText}
            cx={styles.field}
            testId={`${NAME}.Title`}
          />
          <ErrorText>{isTooShort && formatMessage(messages.tooShort)}</ErrorText>
          <Input
            multiline
            autoCapitalize="sentences"
            aria-label={formatMessage(messages.description)}
            placeholder={formatMessage(messages.description)}
            value={description}
            onChange={({ target }) => {
              setDescription(target.value);
              setIsTooShort(false);
              descriptionLinks.checkInput(target.value);
            }}
            textCx={[styles.descriptionText, !description && styles.hint]}
            cx={styles.field}
            testId={`${NAME}.Description`}
          />
          {card && <PreviewCard {...card} testId={`${NAME}.LinkPreview`} />}
        </Box>
        <Button
          variant="primary"
          size="large"
          fullWidth
          disabled={!question}
          loading={postQuestion.loading}
          onClick={submit}
          testId={`${NAME}.Submit`}
        >
          {formatMessage(messages.getAdvice)}
        </Button>
        <CommunityGuidelinesAgreementLink align="center" />
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, typography }) => ({
  content: { gap: spacing(2), paddingVertical: spacing(1) },
  draft: {
    gap: spacing(1),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.common.limestone,
    borderRadius: shape.borderRadiusMedium,
  },
  /** The field has no frame of its own, as the draft around it has one. */
  field: {
    minHeight: 0,
    borderWidth: 0,
    boxShadow: 'none',
    paddingHorizontal: 0,
    paddingVertical: spacing(0.5),
  },
  titleText: typography.primaryBody1,
  descriptionText: typography.tertiaryBody2,
  hint: { fontStyle: 'italic' },
}));
