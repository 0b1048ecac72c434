import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';

interface VerificationHeaderProps {
  onClose: () => void;
  closeTestId?: string;
}

export function VerificationHeader({ onClose, closeTestId }: VerificationHeaderProps) {
  return <ScreenHeader gutter rightAction={<CloseButton onClick={onClose} testId={closeTestId} />} />;
}
