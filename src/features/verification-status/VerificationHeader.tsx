import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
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
        <IconButton aria-label={formatMessage(commonActions.close)} onClick={onClose} testId={closeTestId}>
          <CloseOutlined />
        </IconButton>
      }
    />
  );
}
