import { Box } from '@/kit/core/Box';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDActionRightChevron } from '@/kit/native/icons/LDActionRightChevron';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import type { FeedModule } from '../tiles';
import {
  getModuleHeaderSpace,
  type ModularFeedModuleVariant,
  useGetModuleTitleSpacingForEmptyTitle,
} from './moduleVariants';

interface LDModularFeedItemModuleHeaderProps {
  module: FeedModule;
  variant: ModularFeedModuleVariant;
  /** Opens all of the module; false where nothing more is to be seen. */
  handleHeaderSeeMoreClicked: (() => void) | false;
}

/** The title of a module that is one entry of a feed. */
export function LDModularFeedItemModuleHeader({
  module,
  variant,
  handleHeaderSeeMoreClicked,
}: LDModularFeedItemModuleHeaderProps) {
  const styles = useStyles();
  const { moduleTitleSpacingStep } = useGetModuleTitleSpacingForEmptyTitle();
  const { title, subTitle } = module;
  const height = getModuleHeaderSpace(module, variant, moduleTitleSpacingStep);
  if (!title) return height > 0 && <Box cx={{ height }} />;
  const texts = (
    <Box cx={styles.texts}>
      <LDText textType="headline3" numberOfLines={1} maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
        {title}
      </LDText>
      {subTitle && (
        <LDText textType="primaryBody2" numberOfLines={1} maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
          {subTitle}
        </LDText>
      )}
    </Box>
  );
  if (!handleHeaderSeeMoreClicked) return <Box cx={[styles.root, { height }]}>{texts}</Box>;
  return (
    <LDClickableOpacity onClick={handleHeaderSeeMoreClicked} style={[styles.root, { height }]}>
      {texts}
      <LDSVG localSVG={LDActionRightChevron} tint="primary" />
    </LDClickableOpacity>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', marginHorizontal: spacing(0.5) },
  texts: { flex: 1 },
}));
