import { useIntl } from 'react-intl';
import { PreviewCard } from '@/domain/chat/PreviewCard';
import { useTransformLinkPreviewToCardProps } from '@/domain/chat/useTransformLinkPreviewToCardProps';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { Text, type TextProps } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useNavigateToActionPath } from '@/navigation/useNavigateToActionPath';
import { CommunityDMButton } from './CommunityDMButton';
import { type CommunityPost, getLinkPreview, useIsOwnPost } from './CommunityPost';
import { CommunityPostActionRow } from './CommunityPostActionRow';
import { CommunityPostActionsMenu } from './CommunityPostActionsMenu';
import { CommunityPostSave } from './CommunityPostSave';
import { CommunityPostUserHeader } from './CommunityPostUserHeader';
import { useCommunityLinkPreviewLinkReplacement } from './linkReplacement';
import { postCardMessages as messages } from './postCard.messages';
import { useCurrentPost } from './postInCache';
import { useCommunityPostDMButton } from './useCommunityPostDMButton';
import { useCommunityPostSaveButton } from './useCommunityPostSaveButton';
import { useOpenPost } from './useOpenPost';

interface CommunityPostCardProps {
  post: CommunityPost;
  TitleProps?: Pick<TextProps, 'numberOfLines' | 'variant' | 'component'>;
  /** A press opens the question. */
  interactive?: boolean;
  includeDescription?: boolean;
  includeAddReplyButton?: boolean;
  includeDMButton?: boolean;
  includeSaveButton?: boolean;
  /** Reports that the question is opened. */
  onOpen?: () => void;
  cx?: Cx;
  testId?: string;
}

/** A question of a neighbor, with all that can be done about it. */
export function CommunityPostCard({
  post: given,
  TitleProps,
  interactive = true,
  includeDescription = true,
  includeAddReplyButton = false,
  includeDMButton = false,
  includeSaveButton = false,
  onOpen,
  cx,
  testId = 'CommunityPostCard',
}: CommunityPostCardProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const post = useCurrentPost(given);
  const { poster } = post;
  const isOwn = useIsOwnPost(post);
  const showDMButton = useCommunityPostDMButton(includeDMButton) && !isOwn;
  const showSaveButton =
    useCommunityPostSaveButton({ shouldEval: includeSaveButton }).saveButtonEnabled && !isOwn;
  const openPost = useOpenPost(post, onOpen);
  const { title, description } = useCommunityLinkPreviewLinkReplacement(post, true);

  const content = (
    <>
      {title ? <Text {...TitleProps}>{title}</Text> : null}
      {includeDescription && description ? (
        <Text variant="tertiaryBody2" color="secondary">
          {description}
        </Text>
      ) : null}
      <SharedLink post={post} interactive={!interactive} />
    </>
  );

  return (
    <Box cx={cx} testId={testId}>
      <Box cx={styles.header}>
        {poster && (
          <CommunityPostUserHeader
            poster={poster}
            postDate={post.postDate}
            includeLocation
            wrapped
            cx={styles.author}
          />
        )}
        {showDMButton && poster && <CommunityDMButton userId={String(poster.userId)} />}
        {showSaveButton && <CommunityPostSave post={post} />}
        <CommunityPostActionsMenu post={post} />
      </Box>
      {interactive ? (
        <ButtonBase
          aria-label={title || formatMessage(messages.communityPost)}
          onClick={() => openPost()}
          cx={styles.content}
          testId={`${testId}.Body`}
        >
          {content}
        </ButtonBase>
      ) : (
        <Box cx={styles.content}>{content}</Box>
      )}
      <CommunityPostActionRow
        post={post}
        interactive={interactive}
        includeAddReplyButton={includeAddReplyButton}
        onOpen={openPost}
      />
      <Divider />
    </Box>
  );
}

/** Within a card that opens something itself, it only shows what the link leads to. */
function SharedLink({ post, interactive }: { post: CommunityPost; interactive: boolean }) {
  const navigateToActionPath = useNavigateToActionPath();
  const { transformLinkToCard } = useTransformLinkPreviewToCardProps({
    onClick: interactive ? ({ actionPath }) => actionPath && navigateToActionPath(actionPath) : undefined,
  });
  const card = transformLinkToCard(getLinkPreview(post));
  return card ? <PreviewCard {...card} testId="CommunityPostCard.LinkPreview" /> : null;
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing(2), paddingRight: spacing(0.5) },
  author: { flexGrow: 1 },
  content: { gap: spacing(1), paddingHorizontal: spacing(2), paddingVertical: spacing(0.5) },
}));
