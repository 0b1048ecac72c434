import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { DialogPage } from '@/kit/core/dialog/DialogPage';
import { useAnnouncement } from '@/kit/core/hooks/useAnnouncement';
import { Text } from '@/kit/core/Text';
import { locationPermissionMessage, locationErrorMessages as messages } from './locationDialog.messages';

export const LOCATION_DIALOG_TITLE_ID = 'location-settings-dialog-title';

interface LocationErrorPageProps {
  onClose: () => void;
  testId?: string;
}

/** Tells in a dialog what to do when the browser doesn't say where it is. */
export function LocationErrorPage({ onClose, testId }: LocationErrorPageProps) {
  const { formatMessage } = useIntl();
  useAnnouncement(formatMessage(messages.title));
  return (
    <DialogPage
      title={formatMessage(messages.title)}
      titleId={LOCATION_DIALOG_TITLE_ID}
      onClose={onClose}
      scrollable
      testId={testId}
      contentTestId={testId && `${testId}-ErrorPage`}
      actions={
        <Button
          variant="primary"
          size="large"
          fullWidth
          accessibilityHint={formatMessage(messages.gotItHint)}
          onClick={onClose}
          testId={testId && `${testId}-PrimaryActionButton`}
        >
          {formatMessage(messages.gotIt)}
        </Button>
      }
    >
      <Text>{formatMessage(messages.refresh)}</Text>
      <Text>
        {formatMessage(locationPermissionMessage, {
          allow: formatMessage(messages.allow),
          grantPermissions: formatMessage(messages.grantPermissions),
          bold: (parts) => (
            <Text key={String(parts)} variant="primaryBody1">
              {parts}
            </Text>
          ),
        })}
      </Text>
    </DialogPage>
  );
}
