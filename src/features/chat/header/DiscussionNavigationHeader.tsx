import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useAutoResponderEnabled, useQuickRepliesEnabled } from '@/domain/account/useBusinessTools';
import { TitledHeader } from '@/frame/TitledHeader';
import { usePresentError } from '@/frame/usePresentError';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { Pinned } from '@/kit/core/icons/Pinned';
import { UnpinnedOutlined } from '@/kit/core/icons/UnpinnedOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { useSetStatusModal } from '@/kit/native/status/useSetStatusModal';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import type { DiscussionListingView } from '../discussion/transformDiscussion';
import { DiscussionScreenBottomSheetType } from '../sheets/useDiscussionBottomSheet';
import { BusinessToolsAction } from './BusinessToolsAction';
import { aboutMessage, headerMessages as messages } from './header.messages';
import { useChatAnalytics } from './useChatAnalytics';
import { usePin } from './usePin';

interface DiscussionNavigationHeaderProps {
  title: string;
  /** Opens one of the sheets over the conversation. */
  openActions: (sheet: DiscussionScreenBottomSheetType) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const ACTION_SIZE = 40;

export function DiscussionNavigationHeader({
  title,
  openActions,
  testId = 'DiscussionNavigationHeader',
  ref,
}: DiscussionNavigationHeaderProps) {
  const { formatMessage } = useIntl();
  const { discussion, error, listing } = useDiscussionData();
  const setStatusModal = useSetStatusModal();
  const { updatePin } = usePin();
  const { isQuickRepliesEnabled } = useQuickRepliesEnabled();
  const { isAutoResponderEnabled } = useAutoResponderEnabled();
  const { logShowBack, logShowHelp, logClickBack, logClickPin, logClickUnpin } = useChatAnalytics();
  const presentError = usePresentError();
  useLogOnce(() => {
    logShowBack();
    logShowHelp();
  });

  const isPinned = discussion?.isPinned ?? false;
  const pin = useSingleAction(async () => {
    if (isPinned) logClickUnpin();
    else logClickPin();
    const status = setStatusModal(formatMessage(messages.loading));
    try {
      await updatePin();
      status.setStatusModalSuccess(formatMessage(isPinned ? messages.unpinned : messages.pinned));
    } catch (failure) {
      status.resetStatusModal();
      presentError({ error: failure });
    }
  });

  const describeTitle = (heading: string, item: DiscussionListingView) => {
    const subject = [item.title, item.formattedPrice].filter(Boolean).join(', ');
    return formatMessage(aboutMessage, { heading, subject });
  };
  const PinIcon = isPinned ? Pinned : UnpinnedOutlined;
  const actions = [
    (isQuickRepliesEnabled || isAutoResponderEnabled) && (
      <BusinessToolsAction
        key="tools"
        testId={`${testId}.BusinessToolsButton`}
        onClick={() => openActions(DiscussionScreenBottomSheetType.BusinessTools)}
      />
    ),
    discussion?.isPinnable && (
      <ActionIcon
        key="pin"
        align="right"
        aria-label={formatMessage(isPinned ? messages.unpin : messages.pin)}
        testId={`${testId}.PinButton`}
        onClick={pin.run}
      >
        <PinIcon color="primary" />
      </ActionIcon>
    ),
    <ActionIcon
      key="menu"
      align="right"
      aria-label={formatMessage(messages.menu)}
      testId={`${testId}.MenuButton`}
      onClick={() => openActions(DiscussionScreenBottomSheetType.Discussion)}
    >
      <Ellipsis color="primary" />
    </ActionIcon>,
  ].filter(Boolean);

  return (
    <TitledHeader
      ref={ref}
      testId={testId}
      title={title}
      TitleProps={{ accessibilityLabel: listing ? describeTitle(title, listing) : title }}
      estimatedActionSize={ACTION_SIZE * actions.length}
      rightAction={error ? undefined : actions}
      goBack={() => {
        logClickBack();
        LDNavigation.goBack();
      }}
      BackButtonProps={{ testId: `${testId}.CloseButton` }}
    />
  );
}
