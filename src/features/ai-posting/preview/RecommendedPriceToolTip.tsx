import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { IconButton } from '@/kit/core/IconButton';
import { Info } from '@/kit/core/icons/Info';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
import { Tooltip } from '@/kit/core/tooltip/Tooltip';
import { tooltipMessages } from '@/kit/core/tooltip/tooltip.messages';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { phoenixPostFlowMessages as messages } from '../phoenixPostFlow.messages';

const testId = 'RecommendedPriceToolTip';

/** Explains how the recommended price is made. */
export function RecommendedPriceToolTip() {
  const { formatMessage } = useIntl();
  const { white } = useTheme().palette.common;
  const { setMessage } = useAccessibility();
  const [open, setOpen] = useState(false);
  const explanation = formatMessage(messages.recommendedPriceToolTipDisclaimer);

  function toggle() {
    phoenixTrackers.trackPhoenixUIClickEvent(PhoenixPostFlowElementNames.PostItemPriceTooltip, {
      screen_name: PhoenixPostFlowScreenNames.PostFlowItemForm,
      element_type: AnalyticsElementType.Tooltip,
    });
    if (!open) setMessage(explanation);
    setOpen(!open);
  }

  return (
    <Tooltip
      open={open}
      onClose={toggle}
      variant="alert"
      placement="bottom"
      title={
        <Text variant="tertiaryBody2" cx={{ color: white }} testId={`${testId}.Text`}>
          {explanation}
        </Text>
      }
      testId={testId}
    >
      <IconButton
        aria-label={formatMessage(tooltipMessages.info)}
        aria-expanded={open}
        onClick={toggle}
        cx={{ width: 32, height: 32 }}
        hitSlop={8}
        testId={`${testId}.IconButton`}
      >
        <Info fontSize="small" />
      </IconButton>
    </Tooltip>
  );
}
