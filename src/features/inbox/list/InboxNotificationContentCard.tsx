import { useIsFocused } from '@react-navigation/native';
import { useManuallyLogExposureEffect } from '@/config/experiments/useExperiment';
import { ContentCardRenderer } from '@/domain/feed/content-cards/ContentCardRenderer';
import { useContentCardsSelector } from '@/state/slices/browse';
import { useAppSelector } from '@/state/store';

/** A message of the marketing team over the notifications. Only who has one takes part in the experiment. */
export function InboxNotificationContentCard() {
  const contentCard = useAppSelector(useContentCardsSelector('notificationinbox'))?.[0];
  const isSeen = useIsFocused() && contentCard !== undefined;
  const { config } = useManuallyLogExposureEffect(isSeen, 'comms_inbox_notification_content_card');
  if (!contentCard || !config.get('showContentCard')) return null;
  return <ContentCardRenderer key={contentCard.id} contentCard={contentCard} testId="InboxContentCard" />;
}
