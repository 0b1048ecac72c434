import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';

/** Close button at the end of the header of each step of posting a job. */
export function CloseFlowButton({ onClick, testId }: { onClick: () => void; testId: string }) {
  const { formatMessage } = useIntl();
  return (
    <ActionIcon
      align="right"
      aria-label={formatMessage(commonActions.close)}
      onClick={onClick}
      testId={testId}
    >
      <CloseOutlined />
    </ActionIcon>
  );
}
