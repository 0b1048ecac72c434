import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';

export function CloseFlowButton({ onClick }: { onClick: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <ActionIcon align="right" aria-label={formatMessage(commonActions.close)} onClick={onClick}>
      <CloseOutlined />
    </ActionIcon>
  );
}
