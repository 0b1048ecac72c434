import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { sameId } from '@/data/ids';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useClock } from '@/kit/core/hooks/useClock';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthUserId } from '@/state/session/session';
import type { Poster } from './CommunityPost';
import { locationMessage, postCardMessages as messages, postDateMessage } from './postCard.messages';

interface CommunityPostUserHeaderProps {
  poster: Poster;
  postDate?: string | null;
  includeLocation?: boolean;
  /** True puts the place on a line of its own. */
  wrapped?: boolean;
  isReply?: boolean;
  cx?: Cx;
  testId?: string;
}

const AVATAR_SIZE = 32;

/** Who wrote a post, and when. A press on face or name opens their profile. */
export function CommunityPostUserHeader({
  poster,
  postDate,
  includeLocation = false,
  wrapped = false,
  isReply = false,
  cx,
  testId = 'CommunityPostUserHeader',
}: CommunityPostUserHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigate } = useStackNavigation();
  const isOwn = sameId(poster.userId, useAuthUserId());
  const name = poster.name?.trim() ?? '';
  const date = useClock(() => LDDateFormatter.formatFromNow(postDate));
  const location = includeLocation && !poster.notActive ? poster.publicLocationName?.trim() : undefined;
  const openProfile = () => navigate(ProfileRoute.PublicProfile, { userId: String(poster.userId) });

  return (
    <Box cx={[styles.root, isReply && styles.top, cx]} testId={testId}>
      <ButtonBase aria-label={name} hitSlop={8} onClick={openProfile} testId={`${testId}.Avatar`}>
        <AvatarBadge size={AVATAR_SIZE} userBadges={poster.avatarBadges}>
          <Avatar size={AVATAR_SIZE} src={poster.avatars?.squareImage} />
        </AvatarBadge>
      </ButtonBase>
      <Box cx={[styles.texts, wrapped && !location && styles.single]}>
        <Box cx={styles.line}>
          <Text
            variant={wrapped ? 'tertiaryBody1' : 'tertiaryBody2'}
            noWrap
            onPress={openProfile}
            cx={styles.name}
            testId={`${testId}.Name`}
          >
            {isOwn ? name + formatMessage(messages.you) : name}
          </Text>
          {date ? (
            <Text variant="tertiaryBody2" color="secondary" noWrap cx={styles.shrinking}>
              {formatMessage(postDateMessage, { date }).trim()}
            </Text>
          ) : null}
          {location && !wrapped ? (
            <Text variant="tertiaryBody2" color="secondary" noWrap cx={styles.shrinking}>
              {formatMessage(locationMessage, { location }).trim()}
            </Text>
          ) : null}
        </Box>
        {location && wrapped ? (
          <Text variant="tertiaryBody2" color="secondary" noWrap>
            {location}
          </Text>
        ) : null}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), flexShrink: 1 },
  top: { alignItems: 'flex-start' },
  texts: { flexShrink: 1 },
  /** A single line stands at the height of the avatar's middle. */
  single: { marginTop: spacing(0.5) },
  /** Browsers leave out the blanks at the edges of texts that stand side by side. */
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(0.5) },
  name: { flexShrink: 1 },
  /** Long names leave room for the date. */
  shrinking: { flexShrink: 0.5 },
}));
