import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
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
      rightAction={
        <ActionIcon
          align="right"
          aria-label={formatMessage(commonActions.close)}
          onClick={() => close()}
          testId={closeTestId}
        >
          <CloseOutlined />
        </ActionIcon>
      }
    />
  );
}
