import { useIntl } from 'react-intl';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useFilter } from '@/domain/filters/FilterProvider';
import { useFilterNavigation } from '@/domain/filters/useFilterNavigation';
import { IconButton } from '@/kit/core/IconButton';
import { FilterOutlined } from '@/kit/core/icons/FilterOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FilterRoute } from '@/navigation/routes/search';
import { useHasScreen } from '@/navigation/useHasScreen';
import { landingMessages as messages } from './landing.messages';
import { useLandingPageAnalytics } from './useLandingPageAnalytics';

/** Opens how far the feed looks, and how things may come to the person. Filled while it is narrowed. */
export function LandingPageFilterButton({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { updateSearchParams } = useProvideFeed();
  const { nonDefaultFiltersAreApplied } = useFilter();
  const { navigateToFiltersLocation } = useFilterNavigation();
  const { trackFilterIconClick } = useLandingPageAnalytics();
  if (!useHasScreen(FilterRoute.FiltersStack)) return null;

  function open() {
    trackFilterIconClick();
    navigateToFiltersLocation(updateSearchParams);
  }

  return (
    <IconButton
      aria-label={formatMessage(messages.filters)}
      onClick={open}
      cx={[styles.button, nonDefaultFiltersAreApplied && styles.active]}
      testId={testId}
    >
      <FilterOutlined cx={nonDefaultFiltersAreApplied && styles.activeIcon} />
    </IconButton>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  button: { borderRadius: shape.borderRadius },
  active: { backgroundColor: palette.common.rorazodOrura },
  activeIcon: { color: palette.common.alwaysLight },
}));
