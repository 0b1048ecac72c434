import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';

interface VerificationHeaderProps {
  onClose: () => void;
  closeTestId?: string;
}

export function VerificationHeader({ onClose, closeTestId }: VerificationHeaderProps) {
  const { formatMessage } = useIntl();
  return (
    <ScreenHeader
      gutter
      rightAction={
        <ActionIcon
          align="right"
          aria-label={formatMessage(commonActions.close)}
          onClick={onClose}
          testId={closeTestId}
        >
          <CloseOutlined />
        </ActionIcon>
      }
    />
  );
}
