import { useIntl } from 'react-intl';
import { LDSavedSearchElementName } from '@/analytics/search/searchNames';
import { useSearchAlertToggle } from '@/domain/feed/alert/useSearchAlertToggle';
import { useSearchAnalytics } from '@/domain/feed/analytics/useSearchAnalytics';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Box } from '@/kit/core/Box';
import { FloatingActionButton } from '@/kit/core/FloatingActionButton';
import { FeatureHighlightElement } from '@/kit/core/highlight/FeatureHighlightElement';
import { AlertWithSearch } from '@/kit/core/icons/AlertWithSearch';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { alertMessages as messages } from './alert.messages';
import { useProvideSearchAlertHighlightReady } from './SearchAlertHighlightReadyProvider';
import { useCanSetSearchAlert } from './useCanSetSearchAlert';
import { useHasOnlySearchAlertTile } from './useHasOnlySearchAlertTile';
import { useSearchAlertNotificationRequest } from './useSearchAlertNotificationRequest';

/** Sets the alert of a search from over its results, and goes once there is one. */
export function SearchAlertFab({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const styles = useStyles();
  const { totalHeight } = useBottomTabBarStyle();
  const { screenName } = useScreen();
  const { trackSearchAlertFABClick } = useSearchAnalytics(screenName);
  const { ready, onSearchAlertFabAnimationFinished } = useProvideSearchAlertHighlightReady();
  const { requestPushNotificationPermission } = useSearchAlertNotificationRequest();
  const { isSet, loading, toggle } = useSearchAlertToggle({
    saveElement: LDSavedSearchElementName.SaveSearchFAB,
    removeElement: LDSavedSearchElementName.RemoveSavedSearchButton,
    onSaved: requestPushNotificationPermission,
  });
  const canSetAlert = useCanSetSearchAlert();
  const hasOnlyAlertTile = useHasOnlySearchAlertTile();
  if (isSet || !canSetAlert || hasOnlyAlertTile) return null;

  function press() {
    trackSearchAlertFABClick();
    toggle();
  }

  return (
    <Box cx={[styles.root, { bottom: totalHeight + spacing(2) }]}>
      <FeatureHighlightElement
        ready={ready}
        animatedBorderProps={{ borderRadius: 24, borderWidth: 4 }}
        infoBoxProps={{ content: formatMessage(messages.highlight), alignment: 'right', margin: spacing(3) }}
        testId={`${testId}.SearchAlertFAB`}
      >
        <FloatingActionButton
          title={formatMessage(messages.button)}
          icon={AlertWithSearch}
          loading={loading}
          onClick={press}
          onFinishAppearing={onSearchAlertFabAnimationFinished}
          testId={testId}
        />
      </FeatureHighlightElement>
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  root: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
}));
