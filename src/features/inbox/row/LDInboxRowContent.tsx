import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDDiscussionVisualTagsRow } from '@/kit/native/chat-tags/LDDiscussionVisualTagsRow';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { Tick } from '@/kit/native/row/Tick';
import { useColorForBackgroundColor } from '@/kit/native/theme/backgroundColors';
import { InboxRowAvatar } from './InboxRowAvatar';
import { InboxRowProfileButton } from './InboxRowProfileButton';
import type { InboxRowProps } from './InboxRowProps';
import { InboxRowTexts } from './InboxRowTexts';
import { rowMessages as messages, unreadCountMessage } from './row.messages';

/** The part of a row that is pressed: who, what, when, and the picture of the thing. */
export function LDInboxRowContent(row: InboxRowProps) {
  const { isEditing, isSelected, secondaryImage, visualTags } = row;
  const { baseTestID = 'ucl.inbox-row', handleTap, handleLongPress } = row;
  const styles = useStyles();
  const texts = useTexts(row);
  const backgroundColor = useColorForBackgroundColor(row.read ? 'primary' : 'unread');

  const body = (
    <LDClickableOpacity
      ref={row.rowRef}
      baseTestID={baseTestID}
      accessibilityLabel={texts.label}
      isSelected={isEditing ? isSelected : undefined}
      onClick={() => handleTap(row)}
      onLongClick={handleLongPress && (() => handleLongPress(row))}
      style={[styles.root, { backgroundColor }, ringInside]}
    >
      {isEditing && (
        <Box cx={styles.tick}>
          <Tick isSelected={isSelected} />
        </Box>
      )}
      <InboxRowAvatar {...row} />
      <InboxRowTexts row={row} title={texts.title} text={texts.text} testId={baseTestID} />
      {secondaryImage && !row.hideSecondaryImage && (
        <Image src={secondaryImage} cx={styles.picture} testId={`${baseTestID}.secondary`} />
      )}
    </LDClickableOpacity>
  );
  const profileUserId = isEditing || row.isDeactivated ? undefined : row.profileUserId;
  if (!visualTags?.length && !profileUserId) return body;
  // Tags and profile picture lie beside the row's button, not in it: they have buttons of their own.
  return (
    <Box cx={{ backgroundColor }}>
      {body}
      {profileUserId && (
        <InboxRowProfileButton
          userId={profileUserId}
          name={row.title}
          size={PICTURE}
          onLongClick={handleLongPress && (() => handleLongPress(row))}
        />
      )}
      {visualTags && visualTags.length > 0 && (
        <Box cx={[styles.tags, isEditing && styles.besideTick]}>
          <LDDiscussionVisualTagsRow tags={visualTags} testID={baseTestID} />
        </Box>
      )}
    </Box>
  );
}

/** What the row says, to the eye and to the ear. */
function useTexts({ title, mainText, read, isDeactivated, isPinned, ...row }: InboxRowProps) {
  const { formatMessage } = useIntl();
  const { groupedUnreadCount } = row;
  const [firstLine = ''] = mainText.split('\n', 1);
  let shown = { title, text: title ? firstLine : mainText };
  if (title && isDeactivated) {
    shown = {
      title: formatMessage(messages.deactivatedUserName),
      text: formatMessage(messages.deactivatedUserBody),
    };
  }
  const label = [
    !read && formatMessage(messages.unread),
    isPinned && formatMessage(messages.pinned),
    shown.title,
    shown.text,
    groupedUnreadCount !== undefined && formatMessage(unreadCountMessage, { groupedUnreadCount }),
    row.spokenDate,
  ];
  return { ...shown, label: label.filter(Boolean).join(', ') };
}

/** Focus rings lie inside the row: they would be cut off at the edges of the list. */
const ringInside = { outlineOffset: -2 };

const PICTURE = 56;
const TICK = 24;

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexDirection: 'row', gap: spacing(1), padding: spacing(2) },
  tick: { height: PICTURE, justifyContent: 'center', marginRight: spacing(1) },
  tags: { marginTop: -spacing(1), marginLeft: spacing(3) + PICTURE, paddingBottom: spacing(2) },
  besideTick: { marginLeft: spacing(5) + PICTURE + TICK },
  picture: { width: PICTURE, height: PICTURE, borderRadius: shape.borderRadiusSmall },
}));
