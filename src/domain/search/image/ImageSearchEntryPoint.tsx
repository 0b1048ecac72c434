import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useImageSearch } from '@/domain/feed/useImageSearch';
import { interrupt } from '@/frame/interrupt';
import { FeatureHighlightElement } from '@/kit/core/highlight/FeatureHighlightElement';
import { FeatureHighlightScreenProvider } from '@/kit/core/highlight/FeatureHighlightScreenProvider';
import { IconButton } from '@/kit/core/IconButton';
import { PostOutlined } from '@/kit/core/icons/PostOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDNavigation } from '@/navigation/LDNavigation';
import { CoreRoute } from '@/navigation/routes/core';
import { ImageSearchRoute } from '@/navigation/routes/search';
import { randomUUID } from '@/platform/device/random';
import { LDRunner } from '@/state/runner/LDRunner';
import {
  IMAGE_ACTIVE_SEARCH_HIGHLIGHT_RUNNER_KEY,
  IMAGE_SEARCH_HIGHLIGHT_RUNNER_KEY,
} from '@/state/storage/storageKeys';
import { imageSearchMessages as messages } from './imageSearch.messages';
import { useImageSearchAnalytics } from './useImageSearchAnalytics';

interface ImageSearchEntryPointProps {
  /** Searching by photo is possible: only things for sale are found by their looks. */
  canShowEntryPoint: boolean;
  testId?: string;
}

/** The camera in a search field. */
export function ImageSearchEntryPoint({ canShowEntryPoint, testId }: ImageSearchEntryPointProps) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const { imageSearchEnabled } = useImageSearch();
  const { logCameraEntryPointClicked } = useImageSearchAnalytics();
  const isVisible = imageSearchEnabled && canShowEntryPoint;
  const isHighlighted = useHighlight(isVisible);
  if (!isVisible) return null;

  function openCamera() {
    const searchId = randomUUID();
    logCameraEntryPointClicked(searchId);
    LDNavigation.navigateToRoute(ImageSearchRoute.ImageSearch, { searchId });
  }

  return (
    <FeatureHighlightScreenProvider>
      <FeatureHighlightElement
        ready={isHighlighted}
        animatedBorderProps={{ borderRadius: 24, borderWidth: 4 }}
        infoBoxProps={{
          content: formatMessage(messages.highlight),
          position: 'bottom',
          alignment: 'right',
          margin: spacing(3),
        }}
      >
        <IconButton
          aria-label={formatMessage(messages.open)}
          onClick={openCamera}
          testId={testId && `${testId}ImageSearchButton`}
        >
          <PostOutlined />
        </IconButton>
      </FeatureHighlightElement>
    </FeatureHighlightScreenProvider>
  );
}

const HIGHLIGHT_DELAY = 500;

/** True once for each phone above the home tabs, and once while somebody is about to type. */
function useHighlight(isVisible: boolean): boolean {
  const { name } = useRoute();
  const { activeSearchHighlightEnabled, homeHighlightEnabled } = useImageSearch();
  const { logImageSearchOverlayShown } = useImageSearchAnalytics();
  const [isReady, setIsReady] = useState(false);
  const highlights: Partial<Record<string, string | false>> = {
    [CoreRoute.HomeTabNavigator]: homeHighlightEnabled && IMAGE_SEARCH_HIGHLIGHT_RUNNER_KEY,
    [CoreRoute.SearchSuggestionNavigator]:
      activeSearchHighlightEnabled && IMAGE_ACTIVE_SEARCH_HIGHLIGHT_RUNNER_KEY,
  };
  const runnerKey = isVisible && highlights[name];

  const show = useEffectEvent(() => {
    logImageSearchOverlayShown();
    setIsReady(true);
  });
  useEffect(() => {
    if (!runnerKey) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    interrupt(() =>
      LDRunner(runnerKey).runFunc({ maxRuns: 1 }, () => {
        if (!isGone) timer = setTimeout(() => show(), HIGHLIGHT_DELAY);
      }),
    ).catch(() => undefined);
    return () => {
      isGone = true;
      clearTimeout(timer);
      setIsReady(false);
    };
  }, [runnerKey]);
  return isReady;
}
