import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';

interface PostFlowModalDoneButtonProps {
  disabled?: boolean;
  onClick: () => void;
}

export function PostFlowModalDoneButton({ disabled, onClick }: PostFlowModalDoneButtonProps) {
  const { formatMessage } = useIntl();
  const press = () => {
    LDPostFlowAnalyticsStep2.trackMetaDataModalNavigation(
      AnalyticsActionType.Click,
      AnalyticsElementType.Button,
      PostFlowElement.Done,
    );
    onClick();
  };
  return (
    <LDMargin marginTopStep={4} marginBottomStep={4} direction="column">
      <LDButton
        title={formatMessage(commonActions.done)}
        disabled={disabled}
        onClick={press}
        baseTestID="post-flow.2.done"
      />
    </LDMargin>
  );
}
