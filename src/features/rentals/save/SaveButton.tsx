import { useIntl } from 'react-intl';
import { IconButton } from '@/kit/core/IconButton';
import { SaveItemHeartIcon } from '@/kit/core/icons/SaveItemHeartIcon';
import type { Cx } from '@/kit/core/theme/cx';
import type { Rental } from '../Rental';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { saveMessages as messages } from './save.messages';
import { useSaveRental } from './useSaveRental';
import { useSaveRentalToast } from './useSaveRentalToast';

interface SaveButtonProps {
  rental: Rental;
  /** Name of the screen in analytics. */
  screenName: string;
  searchSessionId?: string;
  cx?: Cx;
  testId?: string;
}

/** The heart that puts a home aside, and back. */
export function SaveButton({
  rental,
  screenName,
  searchSessionId,
  cx,
  testId = 'SaveButton',
}: SaveButtonProps) {
  const { formatMessage } = useIntl();
  const { saveRentalRecord, removeRentalRecord } = useSaveRental();
  const { showRentalSavedToast, showRentalRemovedToast } = useSaveRentalToast();
  const { trackRentalSaveButtonClick } = useRentalsAnalytics();
  const saved = Boolean(rental.saved);

  function toggle() {
    trackRentalSaveButtonClick({ rental, screenName, searchSessionId });
    const change = saved
      ? removeRentalRecord(rental).then(showRentalRemovedToast)
      : saveRentalRecord(rental).then(showRentalSavedToast);
    // Failures have been shown to the person by now.
    change.catch(() => undefined);
  }

  return (
    <IconButton
      aria-label={formatMessage(messages.saveLabel)}
      aria-pressed={saved}
      hitSlop={4}
      onClick={toggle}
      cx={cx}
      testId={testId}
    >
      <SaveItemHeartIcon saved={saved} shouldShowSaveItemAnimation={saved} />
    </IconButton>
  );
}
