import { AlertTabType, MessagesElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType, AnalyticsToggleValues } from '@/analytics/uiEvent';
import { Switch } from '@/kit/core/form/Switch';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InboxOption } from '../state/InboxStateContext';
import { TestIds } from '../testIds';
import { useInboxAnalytics } from '../useInboxAnalytics';

interface GroupToggleProps {
  groupOption?: InboxOption;
  /** Called with the key of the option that is switched on. */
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
    <Switch
      testId={TestIds.INBOX_GROUP_TOGGLE}
      checked={Boolean(isSelected)}
      onChange={toggle}
      cx={styles.root}
    >
      <Text variant="secondaryBody2" maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.label}>
        {label}
      </Text>
    </Switch>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexShrink: 1, gap: spacing(1), marginRight: spacing(0.5) },
  /** Takes two lines on the narrowest phones, where the title would be cut short. */
  label: { flexShrink: 1 },
}));
