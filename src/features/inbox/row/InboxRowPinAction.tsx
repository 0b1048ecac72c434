import { useIntl } from 'react-intl';
import { AlertTabType, MessagesElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { PinnedOutlined } from '@/kit/core/icons/PinnedOutlined';
import { UnpinnedOutlined } from '@/kit/core/icons/UnpinnedOutlined';
import { SwipeableAction } from '@/kit/core/swipeable/SwipeableAction';
import { useTheme } from '@/kit/core/theme/useTheme';
import { TestIds } from '../testIds';
import { useInboxAnalytics } from '../useInboxAnalytics';
import { nameAction } from './nameAction';
import { rowMessages as messages } from './row.messages';

interface InboxRowPinActionProps {
  id: string;
  /** Title of the row. */
  title: string;
  isPinned: boolean;
  onPress: () => void;
}

const looks = {
  pin: {
    Icon: PinnedOutlined,
    testId: TestIds.PINNED_ICON,
    label: messages.pin,
    elementName: MessagesElementName.Pin,
  },
  unpin: {
    Icon: UnpinnedOutlined,
    testId: TestIds.UNPINNED_ICON,
    label: messages.unpin,
    elementName: MessagesElementName.Unpin,
  },
};

export function InboxRowPinAction({ id, title, isPinned, onPress }: InboxRowPinActionProps) {
  const { formatMessage } = useIntl();
  const { palette, spacing } = useTheme();
  const { logUIEvent } = useInboxAnalytics();
  const { Icon, testId, label, elementName } = looks[isPinned ? 'unpin' : 'pin'];

  function press() {
    logUIEvent({
      alertType: AlertTabType.MESSAGE,
      elementName,
      elementType: AnalyticsElementType.Button,
      actionType: AnalyticsActionType.Click,
    });
    onPress();
  }

  return (
    <SwipeableAction
      variant="secondaryAlt"
      aria-label={nameAction(formatMessage(label), title)}
      icon={<Icon htmlColor={palette.common.crystal} testId={testId} />}
      onClick={press}
      cx={{ width: 64, paddingHorizontal: spacing(1) }}
      testId={`InboxRowPinAction.${id}`}
    >
      {formatMessage(label)}
    </SwipeableAction>
  );
}
