import { EVENT_MAX_VALUE_LENGTH } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { Box } from '@/kit/core/Box';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { type FeeDescription, PaywallDescription } from './PaywallDescription';

/** Notice of what the chosen category means for the post. */
export function PaywallInfoAlert({ description }: { description: FeeDescription }) {
  const styles = useStyles();
  const isInSight = usePhoenixPostFlow().bottomSheetIndex === 1;
  const text = description.text?.slice(0, EVENT_MAX_VALUE_LENGTH) ?? '';
  useLogOnce(
    () =>
      phoenixTrackers.trackPhoenixUIShowEvent(PhoenixPostFlowElementNames.PaywallInfoAlert, {
        screen_name: PhoenixPostFlowScreenNames.PostFlowItemForm,
        info_text: text,
      }),
    isInSight && `shown ${text}`,
  );
  return (
    <Box cx={styles.root} testId="PaywallInfoAlert">
      <WarningOutlined />
      <PaywallDescription description={description} variant="tertiaryBody2" cx={styles.text} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(1),
    borderRadius: 4,
    backgroundColor: palette.common.crystalHover,
  },
  text: { flex: 1 },
}));
