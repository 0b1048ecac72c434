import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { type AlertTabType, InboxElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { EmptyState } from '@/kit/core/EmptyState';
import { MessagesEmptyState } from '@/kit/core/icons/MessagesEmptyState';
import { NotificationsEmptyState } from '@/kit/core/icons/NotificationsEmptyState';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { LDText } from '@/kit/native/LDText';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { useInboxAnalytics } from '../useInboxAnalytics';
import { listMessages as messages } from './list.messages';

interface InboxEmptyStateProps {
  tabAnalyticsType: AlertTabType;
  isMessagesTab: boolean;
  onLearnMorePressed: () => void;
  cx?: Cx;
}

export function InboxEmptyState({
  tabAnalyticsType,
  isMessagesTab,
  onLearnMorePressed,
  cx,
}: InboxEmptyStateProps) {
  const { formatMessage } = useIntl();
  const { logUIEvent } = useInboxAnalytics();

  const logShown = useEffectEvent(() =>
    logUIEvent({
      alertType: tabAnalyticsType,
      screenName: NotificationsRoute.Inbox,
      elementName: InboxElementName.EmptyState,
      elementType: AnalyticsElementType.EmptyState,
      actionType: AnalyticsActionType.Show,
    }),
  );
  useEffect(() => logShown(), []);

  const Drawing = isMessagesTab ? MessagesEmptyState : NotificationsEmptyState;
  return (
    <EmptyState
      cx={cx}
      icon={<Drawing cx={{ width: 120, height: 120 }} />}
      title={formatMessage(isMessagesTab ? messages.emptyMessagesTitle : messages.emptyNotificationsTitle)}
      description={<EmptyStateDescription isMessagesTab={isMessagesTab} onPress={onLearnMorePressed} />}
    />
  );
}

interface EmptyStateDescriptionProps {
  isMessagesTab: boolean;
  onPress: () => void;
}

function EmptyStateDescription({ isMessagesTab, onPress }: EmptyStateDescriptionProps) {
  const { formatMessage } = useIntl();
  if (!isMessagesTab) return formatMessage(messages.emptyNotifications);
  return (
    <Text color="secondary" align="center">
      {`${formatMessage(messages.emptyMessages)} `}
      <LDText color="link" onPress={onPress}>
        {formatMessage(messages.tips)}
      </LDText>
    </Text>
  );
}
