import { useIntl } from 'react-intl';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { confirmEmailMessages as messages } from './confirmEmail.messages';

/** Header whose button closes both screens of the e-mail confirmation. */
export function ConfirmEmailHeader({ closeTestId }: { closeTestId: string }) {
  const { formatMessage } = useIntl();
  const close = useCloseScreen({ wholeFlow: true });
  return (
    <ScreenHeader
      gutter
      variant="secondary"
      align="center"
      title={formatMessage(messages.screenTitle)}
      rightAction={<CloseButton onClick={() => close()} testId={closeTestId} />}
    />
  );
}
