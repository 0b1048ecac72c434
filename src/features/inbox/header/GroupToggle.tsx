import { AlertTabType, MessagesElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType, AnalyticsToggleValues } from '@/analytics/uiEvent';
import { Box } from '@/kit/core/Box';
import { Switch } from '@/kit/core/form/Switch';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InboxOption } from '../state/InboxStateContext';
import { TestIds } from '../testIds';
import { useInboxAnalytics } from '../useInboxAnalytics';

interface GroupToggleProps {
  groupOption?: InboxOption;
  /** Gets the key of the option that is switched on. */
  updateInboxGroupOption: (optionKey: string | undefined) => void;
}

/** Joins the conversations about one listing. */
export function GroupToggle({ groupOption, updateInboxGroupOption }: GroupToggleProps) {
  const styles = useStyles();
  const { logUIEvent } = useInboxAnalytics();
  if (!groupOption?.label) return null;
  const { optionKey, label, isSelected } = groupOption;

  function toggle() {
    updateInboxGroupOption(isSelected ? undefined : optionKey);
    logUIEvent({
      alertType: AlertTabType.MESSAGE,
      elementName: MessagesElementName.GroupToggle,
      elementType: AnalyticsElementType.Toggle,
      actionType: AnalyticsActionType.Click,
      additionalFields: { toggle_setting: isSelected ? AnalyticsToggleValues.Off : AnalyticsToggleValues.On },
    });
  }

  return (
    <Box cx={styles.root}>
      <Switch testId={TestIds.INBOX_GROUP_TOGGLE} checked={Boolean(isSelected)} onChange={toggle}>
        <Text variant="primaryBody1">{label}</Text>
      </Switch>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { paddingHorizontal: spacing(2) } }));
