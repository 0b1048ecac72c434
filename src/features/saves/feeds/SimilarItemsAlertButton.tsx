import { useIntl } from 'react-intl';
import { useProvideSimilarItemsAlert } from '@/domain/alerts/SimilarItemsAlertContext';
import { TEMP_ID } from '@/domain/alerts/searchAlertConstants';
import { useSimilarItemsAlertAnalytics } from '@/domain/alerts/useSimilarItemsAlertAnalytics';
import { AlertStates } from '@/domain/feed/analytics/feedEvents';
import { AddAlertOutlined } from '@/kit/core/icons/AddAlertOutlined';
import { AlertActive } from '@/kit/core/icons/AlertActive';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { feedsMessages as messages } from './feeds.messages';

interface SimilarItemsAlertButtonProps {
  listingId?: string;
  testId?: string;
}

/** The bell that sets and removes the alert for items like the surrounding provider's. */
export function SimilarItemsAlertButton({ listingId, testId }: SimilarItemsAlertButtonProps) {
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const { loading, similarItemsAlertId, saveSimilarItemsAlert, removeSimilarItemsAlert } =
    useProvideSimilarItemsAlert();
  const { trackSimilarItemsAlertButtonClick } = useSimilarItemsAlertAnalytics(screenName, listingId);
  const isSet = Boolean(similarItemsAlertId);

  function press() {
    if (loading || similarItemsAlertId === TEMP_ID) return;
    trackSimilarItemsAlertButtonClick(isSet ? AlertStates.UNSET : AlertStates.SET);
    if (isSet) removeSimilarItemsAlert();
    else saveSimilarItemsAlert();
  }

  return (
    <ActionIcon
      align="right"
      aria-label={formatMessage(messages.setAlert)}
      aria-pressed={isSet}
      onClick={press}
      testId={testId && `${testId}.SimilarItemsAlertButton`}
    >
      {isSet ? <AlertActive color="primary" /> : <AddAlertOutlined color="primary" />}
    </ActionIcon>
  );
}
