import { Fragment, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { AlertTabType, InboxElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { Pinned } from '@/kit/core/icons/Pinned';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { InboxBulkActionBar } from '../bulk/InboxBulkActionBar';
import { useActionBarPlace } from '../bulk/useActionBarPlace';
import type { InboxAlert } from '../state/inboxRows';
import { TestIds } from '../testIds';
import { useInboxAnalytics } from '../useInboxAnalytics';
import { listMessages as messages } from './list.messages';

const SHOWN = 3;

interface PinnedSectionProps {
  pinnedAlerts: readonly InboxAlert[];
  renderAlert: (alert: InboxAlert, index: number) => ReactNode;
  onViewAll: () => void;
}

/** The first of the pinned conversations, above all others. */
export function PinnedSection({ pinnedAlerts, renderAlert, onViewAll }: PinnedSectionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { logUIEvent } = useInboxAnalytics();
  const place = useActionBarPlace();

  function viewAll() {
    logUIEvent({
      alertType: AlertTabType.MESSAGE,
      elementName: InboxElementName.ViewAllPins,
      elementType: AnalyticsElementType.Button,
      actionType: AnalyticsActionType.Click,
    });
    onViewAll();
  }

  return (
    <>
      <Box cx={styles.header}>
        <Pinned testId={TestIds.PINNED_ICON} />
        <Text variant="h4" component="h2" cx={styles.heading}>
          {formatMessage(messages.pinned)}
        </Text>
        <Button variant="flat" size="small" onClick={viewAll} cx={styles.viewAll} testId={TestIds.VIEW_ALL}>
          {formatMessage(messages.viewAll)}
        </Button>
      </Box>
      {pinnedAlerts.slice(0, SHOWN).map((alert, index) => (
        <Fragment key={alert.id}>
          {index > 0 && <Divider testId={TestIds.LIST_DIVIDER} />}
          {renderAlert(alert, 0)}
        </Fragment>
      ))}
      <Box cx={[styles.header, styles.all]}>
        <Text variant="h4" component="h2">
          {formatMessage(messages.all)}
        </Text>
        {place === 'underAll' && <InboxBulkActionBar cx={styles.actions} />}
      </Box>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
  },
  all: { paddingRight: spacing(0.5) },
  actions: { flex: 1, paddingLeft: spacing(1), paddingRight: 0 },
  heading: { flex: 1 },
  /** The label ends at the gutter, not its touch area. */
  viewAll: { marginRight: -spacing(1.5) },
}));
