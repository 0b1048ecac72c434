import type { ComponentProps, ReactNode, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import type { ChatRow } from '@/data/transforms/chatRows';
import { ChatInput, type ChatInputProps } from '@/domain/chat/ChatInput';
import type { PreviewCardProps } from '@/domain/chat/PreviewCard';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { useIsDesktop } from '@/kit/core/hooks/useMediaQuery';
import { MissingPhoto } from '@/kit/core/icons/MissingPhoto';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LeadBanner } from '@/kit/features/chat/LeadBanner';
import { openLink } from '@/navigation/openLink';
import { ShipByBanner } from '../banners/ShipByBanner';
import { ShipsForBanner } from '../banners/ShipsForBanner';
import { ChatHeader, type ChatProfile } from '../header/ChatHeader';
import { ConversationList } from '../list/ConversationList';
import { ChatMessage } from '../messages/ChatMessage';
import { ImageMessage } from '../messages/ImageMessage';
import { MeetUpMessage } from '../messages/MeetUpMessage';
import { SystemMessage } from '../messages/SystemMessage';
import { chatMessages } from './chatPage.messages';
import { ItemThumbnail, type ItemThumbnailProps } from './ItemThumbnail';

type Row = ChatRow<PreviewCardProps>;

export interface ChatProps extends Pick<ChatInputProps, 'onSend' | 'onMeetup' | 'onReceipt' | 'onCamera'> {
  /** Messages, the oldest first. */
  messages: readonly Row[];
  ProfileProps: ChatProfile;
  onProfileClick?: () => void;
  ItemProps?: ItemThumbnailProps;
  onItemClick?: () => void;
  /** Further actions, behind a button in the header. */
  dropdown?: ReactNode;
  ShipsForBannerProps?: ComponentProps<typeof ShipsForBanner>;
  /** Reminder to ship, which takes precedence over the banner with the price of shipping. */
  ShipByBannerProps?: ComponentProps<typeof ShipByBanner>;
  /** The lead banner takes the place of both shipping banners. */
  showLeadBanner?: boolean;
  showReadyToBuy?: boolean;
  hasMoreMessages?: boolean;
  onFetchMoreMessages?: () => void;
  linkifyPhoneNumbers?: boolean;
  isRecipientDeactivated?: boolean;
  isItemRemoved?: boolean;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const openAddress = (address: string) => void openLink(address, { otherSites: 'browser' });

/** A whole conversation for a page that holds more than that. It shows what it is given and sends nothing itself. */
export function Chat({
  messages,
  ProfileProps,
  onProfileClick,
  ItemProps,
  onItemClick,
  dropdown,
  ShipsForBannerProps,
  ShipByBannerProps,
  showLeadBanner = false,
  showReadyToBuy = false,
  hasMoreMessages = false,
  onFetchMoreMessages,
  linkifyPhoneNumbers,
  isRecipientDeactivated = false,
  isItemRemoved = false,
  testId,
  ref,
  ...composer
}: ChatProps) {
  const styles = useStyles();
  const isDesktop = useIsDesktop();
  const { formatMessage } = useIntl();
  const isClosed = isRecipientDeactivated || isItemRemoved;
  const nobody = { id: '0', name: formatMessage(chatMessages.userDeactivated), variant: 'consumer' } as const;
  const idOf = (name: string) => testId && testId + name;

  function renderRow({ variant, item }: Row) {
    switch (variant) {
      case 'system':
        return <SystemMessage {...item} />;
      case 'location':
        return <MeetUpMessage {...item} />;
      case 'image':
        return <ImageMessage {...item} />;
      default:
        return (
          <ChatMessage
            {...item}
            linkifyPhoneNumbers={linkifyPhoneNumbers}
            AutoLinkProps={{ onLinkPress: openAddress }}
            testId={idOf('ChatMessage')}
          />
        );
    }
  }

  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <ChatHeader
        ProfileProps={isRecipientDeactivated ? nobody : ProfileProps}
        onProfileClick={onProfileClick}
        dropdown={!isRecipientDeactivated && dropdown}
        item={
          ItemProps &&
          (isItemRemoved ? (
            <Box cx={styles.missing}>
              <MissingPhoto />
            </Box>
          ) : (
            <ItemThumbnail {...ItemProps} onClick={onItemClick} />
          ))
        }
        testId={idOf('Header')}
        cx={styles.header}
      />
      {!ShipsForBannerProps && !ShipByBannerProps && <Divider />}
      {!isClosed && !showLeadBanner && ShipsForBannerProps && !ShipByBannerProps && (
        <ShipsForBanner {...ShipsForBannerProps} testId={idOf('ShipsForBanner')} />
      )}
      {!isClosed && !showLeadBanner && ShipByBannerProps && (
        <ShipByBanner {...ShipByBannerProps} testId={idOf('ShipByBanner')} />
      )}
      {!isClosed && <LeadBanner showLeadBanner={showLeadBanner} readyToBuy={showReadyToBuy} />}
      <Box cx={styles.messages}>
        {isItemRemoved && !isRecipientDeactivated && !isDesktop ? (
          <SystemMessage
            variant={false}
            header={formatMessage(chatMessages.removedItemMessageHeader)}
            body={formatMessage(chatMessages.removedItemMessageBody)}
          />
        ) : (
          <ConversationList
            rows={messages}
            keyExtractor={({ item }) => item.id}
            renderRow={renderRow}
            header={hasMoreMessages ? <Spinner testId={idOf('HasMoreMessagesSpinner')} /> : undefined}
            onStartReached={() => hasMoreMessages && onFetchMoreMessages?.()}
            shownKey={messages.at(-1)?.item.id}
          />
        )}
      </Box>
      {!isClosed && <ChatInput {...composer} testId={idOf('ChatInput')} />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  root: { flex: 1 },
  header: { paddingHorizontal: spacing(2) },
  missing: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.quartz,
  },
  messages: { flex: 1, minHeight: 0, paddingHorizontal: spacing(2) },
}));
