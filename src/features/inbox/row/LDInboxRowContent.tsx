import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Pinned } from '@/kit/core/icons/Pinned';
import { UnreadBubble } from '@/kit/core/icons/UnreadBubble';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDDiscussionVisualTagsRow } from '@/kit/native/chat-tags/LDDiscussionVisualTagsRow';
import { LDCheckBoxSelected } from '@/kit/native/icons/LDCheckBoxSelected';
import { LDCheckBoxUnselected } from '@/kit/native/icons/LDCheckBoxUnselected';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { LDSVG } from '@/kit/native/LDSVG';
import { useColorForBackgroundColor } from '@/kit/native/theme/backgroundColors';
import { InboxRowAvatar } from './InboxRowAvatar';
import type { InboxRowProps } from './InboxRowProps';
import { InboxRowTitle } from './InboxRowTitle';
import { rowMessages as messages, unreadCountMessage } from './row.messages';

/** The part of a row that is pressed: who, what, when, and the picture of the thing. */
export function LDInboxRowContent(row: InboxRowProps) {
  const { isEditing, isSelected, read, isDeactivated, secondaryImage, hideSecondaryImage } = row;
  const { baseTestID = 'ucl.inbox-row', handleTap, handleLongPress } = row;
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const backgroundColor = useColorForBackgroundColor(read ? 'primary' : 'unread');

  const title = row.title && isDeactivated ? formatMessage(messages.deactivatedUserName) : row.title;
  const text = isDeactivated ? formatMessage(messages.deactivatedUserBody) : firstLine(row.mainText);
  const unreadCount =
    row.groupedUnreadCount === undefined
      ? undefined
      : formatMessage(unreadCountMessage, { groupedUnreadCount: row.groupedUnreadCount });

  const label = [
    !read && formatMessage(messages.unread),
    row.isPinned && formatMessage(messages.pinned),
    title,
    title ? text : row.mainText,
    unreadCount,
    row.spokenDate,
  ];

  const body = (
    <LDClickableOpacity
      baseTestID={baseTestID}
      accessibilityLabel={label.filter(Boolean).join(', ')}
      isSelected={isEditing ? isSelected : undefined}
      onClick={() => handleTap(row)}
      onLongClick={handleLongPress && (() => handleLongPress(row))}
      style={[styles.root, { backgroundColor }, ringInside]}
    >
      {isEditing && (
        <Box cx={styles.tick}>
          {isSelected ? (
            <LDSVG localSVG={LDCheckBoxSelected} tint="link" />
          ) : (
            <LDSVG localSVG={LDCheckBoxUnselected} tint="secondary" />
          )}
        </Box>
      )}
      <InboxRowAvatar {...row} />
      {title ? (
        <Box cx={styles.texts}>
          <InboxRowTitle
            title={title}
            displayDate={row.displayDate}
            replyIndicatorVisible={row.repliedIndicatorVisible}
            testId={baseTestID}
          />
          <Box cx={styles.line}>
            <Text
              variant={read ? 'secondaryBody2' : 'secondaryBody1'}
              noWrap
              cx={styles.text}
              testId={`${baseTestID}.content`}
            >
              {text}
            </Text>
            {row.showPinned && <Pinned fontSize="small" />}
            {unreadCount === undefined && !read && <Box cx={styles.dot} />}
            {row.groupedUnreadCount ? <UnreadBubble fontSize="small" color="primary" /> : null}
            {unreadCount !== undefined && (
              <Text variant="secondaryBody2" testId={`${baseTestID}.unreadCount`}>
                {unreadCount}
              </Text>
            )}
          </Box>
        </Box>
      ) : (
        <Box cx={[styles.texts, styles.notice]}>
          <Text variant={read ? 'secondaryBody2' : 'secondaryBody1'} testId={`${baseTestID}.content`}>
            {row.mainText}
          </Text>
          <Box cx={styles.line}>
            <Text variant="tertiaryBody2" color="secondary" cx={styles.text} testId={`${baseTestID}.date`}>
              {row.displayDate}
            </Text>
            {!read && <Box cx={styles.dot} />}
          </Box>
        </Box>
      )}
      {secondaryImage && !hideSecondaryImage && (
        <Image src={secondaryImage} cx={styles.picture} testId={`${baseTestID}.secondary`} />
      )}
    </LDClickableOpacity>
  );
  if (!row.visualTags?.length) return body;
  // Beside the button, not in it: they have a button of their own.
  return (
    <Box cx={{ backgroundColor }}>
      {body}
      <Box cx={[styles.tags, isEditing && styles.besideTick]}>
        <LDDiscussionVisualTagsRow tags={row.visualTags} testID={baseTestID} />
      </Box>
    </Box>
  );
}

/** The keyboard's ring would be cut off at the edges of the list. */
const ringInside = { outlineOffset: -2 };

const firstLine = (text: string) => text.split('\n', 1)[0];

const PICTURE = 56;
const TICK = 24;

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { flexDirection: 'row', gap: spacing(1), padding: spacing(2) },
  tick: { height: PICTURE, justifyContent: 'center', marginRight: spacing(1) },
  tags: { marginTop: -spacing(1), marginLeft: spacing(3) + PICTURE, paddingBottom: spacing(2) },
  besideTick: { marginLeft: spacing(5) + PICTURE + TICK },
  texts: { flex: 1, minWidth: 0, minHeight: PICTURE, justifyContent: 'space-evenly' },
  notice: { gap: spacing(0.5) },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  text: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.primary.main },
  picture: { width: PICTURE, height: PICTURE, borderRadius: shape.borderRadiusSmall },
}));
