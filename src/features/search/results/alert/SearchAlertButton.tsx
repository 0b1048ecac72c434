import { useIntl } from 'react-intl';
import { LDSavedSearchElementName } from '@/analytics/search/searchNames';
import { useSearchAlertToggle } from '@/domain/feed/alert/useSearchAlertToggle';
import { AlertStates } from '@/domain/feed/analytics/feedEvents';
import { useSearchAnalytics } from '@/domain/feed/analytics/useSearchAnalytics';
import { IconButton } from '@/kit/core/IconButton';
import { AlertWithSearch } from '@/kit/core/icons/AlertWithSearch';
import { AlertWithSearchFill } from '@/kit/core/icons/AlertWithSearchFill';
import { alertMessages as messages } from './alert.messages';
import { useSearchAlertNotificationRequest } from './useSearchAlertNotificationRequest';

interface SearchAlertButtonProps {
  screenName: string;
  testId?: string;
}

/** The bell in the header of results: on while the search has an alert. */
export function SearchAlertButton({ screenName, testId }: SearchAlertButtonProps) {
  const { formatMessage } = useIntl();
  const { trackSearchAlertButtonClick } = useSearchAnalytics(screenName);
  const { requestPushNotificationPermission } = useSearchAlertNotificationRequest();
  const { isSet, loading, toggle } = useSearchAlertToggle({
    saveElement: LDSavedSearchElementName.SaveSearchButton,
    removeElement: LDSavedSearchElementName.RemoveSavedSearchButton,
    onSaved: requestPushNotificationPermission,
  });

  function press() {
    if (loading) return;
    trackSearchAlertButtonClick(isSet ? AlertStates.UNSET : AlertStates.SET);
    toggle();
  }

  return (
    <IconButton
      aria-label={formatMessage(messages.toggle)}
      aria-pressed={isSet}
      onClick={press}
      testId={testId && `${testId}.SearchAlertButton`}
    >
      {isSet ? <AlertWithSearchFill color="primary" /> : <AlertWithSearch />}
    </IconButton>
  );
}
