import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Checkbox } from '@/kit/core/form/Choice';
import { HelpButton } from '@/kit/core/form/HelpButton';
import { Image } from '@/kit/core/Image';
import { BackArrowOutlined } from '@/kit/core/icons/BackArrowOutlined';
import { CarBuyerProfile } from '@/kit/core/icons/CarBuyerProfile';
import { Flash } from '@/kit/core/icons/Flash';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { getAlertIcon } from './getAlertIcon';
import { inboxItemMessages as messages } from './inboxItem.messages';

interface Picture {
  src?: string | null;
  alt?: string;
}

export interface InboxEntry {
  id: string;
  variant: 'message' | 'notification';
  title: string;
  body: string;
  date: Date;
  unread?: boolean;
  /** False while the entry is new in its list. */
  seen?: boolean;
  /** The user wrote the last message. */
  replied?: boolean;
  readyToBuy?: boolean;
  /** The buyer has left their contact details. */
  leadInfo?: boolean;
  image?: Picture;
  /** Whom a conversation is with. */
  user?: { name: string; type?: string; avatar?: Picture };
  /** Type of a notification, with hyphens. */
  type?: string;
}

export interface InboxItemProps {
  item: InboxEntry;
  checkbox?: boolean;
  checked?: boolean;
  onCheckboxChange?: (item: InboxEntry) => void;
  onClick?: (item: InboxEntry) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A conversation or a notification in a list of them. */
export function InboxItem({
  item,
  checkbox = false,
  checked = false,
  onCheckboxChange,
  onClick,
  testId,
  ref,
}: InboxItemProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { formatMessage, formatDate } = useIntl();
  const isDeactivated = item.user?.type === 'deactivated';
  const title = isDeactivated ? formatMessage(messages.titleFromDeactivatedUser) : item.title;
  const body = isDeactivated ? formatMessage(messages.messageTitleFromDeactivatedUser) : item.body;
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      {checkbox && (
        <Checkbox aria-label={title} checked={checked} onChange={() => onCheckboxChange?.(item)} />
      )}
      <Box cx={styles.main}>
        <ListItem onClick={onClick && (() => onClick(item))} cx={styles.entry}>
          <EntryPicture item={item} />
          <ListItemContent>
            <Box cx={styles.line}>
              {item.replied && <BackArrowOutlined fontSize="small" />}
              <Text variant={item.unread ? 'primaryBody1' : 'primaryBody2'} noWrap cx={styles.title}>
                {title}
              </Text>
              <Text variant="tertiaryBody2" color="secondary">
                {formatDate(item.date, { month: 'short', day: 'numeric' })}
              </Text>
            </Box>
            <Text variant="secondaryBody2" numberOfLines={2}>
              {body}
            </Text>
          </ListItemContent>
        </ListItem>
        {(item.readyToBuy || item.leadInfo) && (
          <Box cx={styles.marks}>
            {item.readyToBuy && (
              <Box cx={styles.line}>
                <Flash htmlColor={palette.common.larchYellow} />
                <Text variant="tertiaryBody1">{formatMessage(messages.readyToBuyText)}</Text>
                <HelpButton
                  label={formatMessage(messages.helpInfo)}
                  hint={formatMessage(messages.toggletipHelp)}
                  tooltip={formatMessage(messages.readyToBuyHelpText)}
                />
              </Box>
            )}
            {item.leadInfo && (
              <Box cx={styles.line}>
                <CarBuyerProfile htmlColor={palette.text.info} />
                <Text variant="tertiaryBody1">{formatMessage(messages.leadInfoText)}</Text>
              </Box>
            )}
          </Box>
        )}
      </Box>
    </Box>
  );
}

function EntryPicture({ item: { variant, user, image, type } }: { item: InboxEntry }) {
  const styles = useStyles();
  if (variant === 'message' && user) return <Avatar src={user.avatar?.src} />;
  if (image?.src) return <Image src={image.src} cx={styles.picture} />;
  const AlertIcon = getAlertIcon(type);
  return <AlertIcon cx={styles.picture} />;
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexDirection: 'row', alignItems: 'flex-start' },
  main: { flex: 1 },
  entry: { alignItems: 'flex-start' },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  title: { flex: 1 },
  picture: { width: 48, height: 48, borderRadius: shape.borderRadius },
  /** Below the texts, outside the row's press: the help is a button of its own. */
  marks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing(2),
    paddingLeft: 80,
    paddingBottom: spacing(1),
  },
}));
