import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { AlertStates } from '@/domain/feed/analytics/feedEvents';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { AddAlertOutlined } from '@/kit/core/icons/AddAlertOutlined';
import { AlertActive } from '@/kit/core/icons/AlertActive';
import { alertMessages as messages } from '../deals.messages';
import { trackEmptyStateAlertButtonClick } from './dealsAnalytics';
import { useDealsAlerts } from './useDealsAlerts';

/** Stands in place of deals, and lets people be told of new ones. */
export function DealsFeedEmptyState({ title }: { title: string }) {
  const { formatMessage } = useIntl();
  const canBeTold = useExperiment('explore_deal_feed_notification').get('Notification');
  const { dealsAlertsEnabled, saveDealsAlertsEnabled, removeDealsAlertsEnabled } = useDealsAlerts();
  if (!canBeTold) return <EmptyState title={title} description={formatMessage(messages.comeBack)} />;

  function press() {
    trackEmptyStateAlertButtonClick(dealsAlertsEnabled ? AlertStates.UNSET : AlertStates.SET);
    if (dealsAlertsEnabled) removeDealsAlertsEnabled();
    else saveDealsAlertsEnabled();
  }

  return (
    <EmptyState
      icon={
        dealsAlertsEnabled ? (
          <AlertActive fontSize="large" color="primary" />
        ) : (
          <AddAlertOutlined fontSize="large" />
        )
      }
      title={title}
      description={formatMessage(dealsAlertsEnabled ? messages.on : messages.off)}
      actions={
        <Button
          variant={dealsAlertsEnabled ? 'flat' : 'primary'}
          onClick={press}
          testId="dealsFeedEmptyStateButton"
        >
          {formatMessage(dealsAlertsEnabled ? messages.switchOff : messages.switchOn)}
        </Button>
      }
    />
  );
}
