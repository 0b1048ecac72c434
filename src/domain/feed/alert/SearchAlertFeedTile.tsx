import { useIntl } from 'react-intl';
import { LDSavedSearchElementName } from '@/analytics/search/searchNames';
import { SEARCH_ALERT_FEED_TILE_HEIGHT } from '@/domain/alerts/searchAlertConstants';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { AlertWithSearch } from '@/kit/core/icons/AlertWithSearch';
import { AlertWithSearchFill } from '@/kit/core/icons/AlertWithSearchFill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useSearchAnalytics } from '../analytics/useSearchAnalytics';
import { useProvideFeed } from '../FeedContext';
import { searchAlertMessages as messages } from './searchAlert.messages';
import { useSearchAlertToggle } from './useSearchAlertToggle';

/** Search alert at the end of the results: notifications can tell of the next ones. */
export function SearchAlertFeedTile({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { query = '' } = useProvideFeed();
  const { screenName } = useScreen();
  const { trackSearchAlertFeedTileClick } = useSearchAnalytics(screenName);
  const { isSet, loading, toggle } = useSearchAlertToggle({
    saveElement: LDSavedSearchElementName.SaveSearchFeedTile,
    removeElement: LDSavedSearchElementName.RemoveSavedSearchFeedTile,
  });

  function press() {
    trackSearchAlertFeedTileClick();
    toggle();
  }

  return (
    <Box cx={styles.root} testId={testId}>
      {isSet ? (
        <AlertWithSearchFill fontSize="large" color="primary" />
      ) : (
        <AlertWithSearch fontSize="large" />
      )}
      <Text variant="primaryBody1" align="center">
        {formatMessage(isSet ? messages.tileEnabled : messages.tileDisabled, { query })}
      </Text>
      <Button
        variant={isSet ? 'tertiary' : 'primary'}
        loading={loading}
        onClick={press}
        cx={styles.button}
        testId={testId && `${testId}Button`}
      >
        {formatMessage(isSet ? messages.tileButtonEnabled : messages.tileButtonDisabled)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    height: SEARCH_ALERT_FEED_TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
  },
  button: { alignSelf: 'stretch' },
}));
