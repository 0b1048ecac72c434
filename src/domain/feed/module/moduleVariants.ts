import { useExperiment } from '@/config/experiments/useExperiment';
import { baseMargin } from '@/kit/native/theme/useMargin';
import type { FeedModule } from '../tiles';

export const FEED_MODULE_HEADER_HEIGHT = 56;
export const FEED_MODULE_HEADER_HEIGHT_WITH_SUBTITLE = 64;
export const FEED_MODULE_FOOTER_HEIGHT = 44;

export enum ModularFeedModuleVariant {
  FullWidth,
  NoSeeMoreFooter,
}

const { FullWidth, NoSeeMoreFooter } = ModularFeedModuleVariant;

/** Vertical margin of a module, above and below together, in base margins. */
export const MODULE_VARIANT_TO_VERT_MARGIN = { [FullWidth]: 8, [NoSeeMoreFooter]: 0 };

/** Horizontal margin of a module, left and right together, in base margins. */
export const MODULE_VARIANT_TO_HORIZONTAL_MARGIN = { [FullWidth]: 2, [NoSeeMoreFooter]: 2 };

export const MODULE_VARIANT_TO_MARGINS = {
  [FullWidth]: { marginTopStep: 4 },
  [NoSeeMoreFooter]: { marginTopStep: 0 },
};

export function useGetModuleFeedVariant() {
  const isSeeMoreCtaEnabled = useExperiment('disc_fully_modular_home_feed').get('seeMoreCta');
  return {
    isSeeMoreCtaEnabled,
    getModuleVariant: () => (isSeeMoreCtaEnabled ? FullWidth : NoSeeMoreFooter),
  };
}

export const useGetModuleTitleSpacingForEmptyTitle = () => ({
  moduleTitleSpacingStep: useExperiment('disc_fully_modular_home_feed').get('moduleTitleSpaceStepForNoTitle'),
});

export const isModuleTopOfFeed = ({ rank }: FeedModule) => rank === 0;

/** The room above the tiles: for the title, or for a gap where a module without one follows another. */
export function getModuleHeaderSpace(
  module: FeedModule,
  variant: ModularFeedModuleVariant,
  moduleTitleSpacingStep: number,
) {
  if (module.title) {
    return module.subTitle ? FEED_MODULE_HEADER_HEIGHT_WITH_SUBTITLE : FEED_MODULE_HEADER_HEIGHT;
  }
  const hasGap = variant === NoSeeMoreFooter && !isModuleTopOfFeed(module);
  return hasGap ? moduleTitleSpacingStep * baseMargin : 0;
}
