import { useIntl } from 'react-intl';
import { LDSavedSearchElementName } from '@/analytics/search/searchNames';
import { Button } from '@/kit/core/Button';
import { SearchAlert } from '@/kit/core/icons/SearchAlert';
import { SearchAlertsOutlined } from '@/kit/core/icons/SearchAlertsOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useSearchAnalytics } from '../analytics/useSearchAnalytics';
import { EmptyStateWrapper } from '../EmptyStateWrapper';
import { searchAlertMessages as messages } from './searchAlert.messages';
import { useSearchAlertToggle } from './useSearchAlertToggle';

/** A search without results, which can tell once it has some. */
export function SearchAlertEmptyState({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { larchYellow } = useTheme().palette.common;
  const { screenName } = useScreen();
  const { trackSearchAlertEmptyStateClick } = useSearchAnalytics(screenName);
  const { isSet, loading, toggle } = useSearchAlertToggle({
    saveElement: LDSavedSearchElementName.SaveSearchEmpty,
    removeElement: LDSavedSearchElementName.RemoveSavedSearchEmpty,
  });

  function press() {
    if (loading) return;
    trackSearchAlertEmptyStateClick();
    toggle();
  }

  return (
    <EmptyStateWrapper
      testId={testId}
      icon={
        isSet ? (
          <SearchAlert fontSize="large" htmlColor={larchYellow} />
        ) : (
          <SearchAlertsOutlined fontSize="large" />
        )
      }
      title={formatMessage(isSet ? messages.emptyTitleEnabled : messages.emptyTitleDisabled)}
      description={formatMessage(
        isSet ? messages.emptyDescriptionEnabled : messages.emptyDescriptionDisabled,
      )}
      actions={
        <Button
          variant={isSet ? 'tertiary' : 'attention'}
          startIcon={SearchAlertsOutlined}
          onClick={press}
          testId={testId && `${testId}Button`}
        >
          {formatMessage(isSet ? messages.emptyButtonEnabled : messages.emptyButtonDisabled)}
        </Button>
      }
    />
  );
}
