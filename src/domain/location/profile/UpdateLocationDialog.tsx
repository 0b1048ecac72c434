import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { ItemSellerRow, type ItemSellerRowProps } from '@/domain/listing/ItemSellerRow';
import { Button } from '@/kit/core/Button';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { Text } from '@/kit/core/Text';
import { updateLocationMessages as messages, updateLocationTitle } from './profileLocation.messages';

interface UpdateLocationDialogProps {
  open: boolean;
  /** Called when the profile stays where it is. */
  onClose: () => void;
  onSubmit: () => void;
  newLocation: string;
  /** Preview of the profile, as others see it now. */
  previewDetails: ItemSellerRowProps;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const TITLE_ID = 'update-location-dialog-title';

/** Move dialog: asks whether the profile moves to another place. */
export function UpdateLocationDialog({
  open,
  onClose,
  onSubmit,
  newLocation,
  previewDetails,
  testId,
  ref,
}: UpdateLocationDialogProps) {
  const { formatMessage } = useIntl();
  const idOf = (part: string) => testId && `${testId}${part}`;
  return (
    <Dialog ref={ref} disableBackdropClick open={open} onClose={onClose} aria-labelledby={TITLE_ID}>
      <DialogContent scrollable testId={testId}>
        <Text id={TITLE_ID} component="h1" variant="h5" align="center" testId={idOf('Title')}>
          {formatMessage(updateLocationTitle, { location: newLocation })}
        </Text>
        <Text variant="secondaryBody1">{formatMessage(messages.currentProfile)}</Text>
        <ItemSellerRow {...previewDetails} isLocationOverride isProfileCard />
        <Button variant="primary" onClick={onSubmit} testId={idOf('ApplyButton')}>
          {formatMessage(messages.apply)}
        </Button>
        <Button variant="secondary" onClick={onClose} testId={idOf('DeclineButton')}>
          {formatMessage(messages.decline)}
        </Button>
        <Text variant="tertiaryBody2" color="secondary" align="center">
          {formatMessage(messages.disclaimer)}
        </Text>
      </DialogContent>
    </Dialog>
  );
}
