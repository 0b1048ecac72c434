import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MODULE_HEADER_HEIGHT_WITH_SUBTITLE, MODULE_HEADER_HEIGHT_WITHOUT_SUBTITLE } from './sizes';

export interface ModuleHeaderProps {
  title: string;
  subTitle?: string | null;
  onClick?: () => void;
  cx?: Cx;
  testId?: string;
}

/** The title above the tiles of a module; pressed, it opens all of them. */
export function ModuleHeader({ title, subTitle, onClick, cx, testId }: ModuleHeaderProps) {
  const styles = useStyles();
  const height = subTitle ? MODULE_HEADER_HEIGHT_WITH_SUBTITLE : MODULE_HEADER_HEIGHT_WITHOUT_SUBTITLE;
  const content = (
    <>
      <Box cx={styles.firstLine}>
        <Text
          component="h2"
          variant="primaryBody1"
          noWrap
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
          cx={styles.title}
        >
          {title}
        </Text>
        {onClick && <ChevronRightOutlinedRight testId={testId && `${testId}-Chevron`} />}
      </Box>
      {subTitle && (
        <Text variant="secondaryBody2" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
          {subTitle}
        </Text>
      )}
    </>
  );
  const look = [styles.root, { height }, cx];
  return onClick ? (
    <ButtonBase onClick={onClick} cx={look} testId={testId}>
      {content}
    </ButtonBase>
  ) : (
    <Box cx={look} testId={testId}>
      {content}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  // Padding: with the grid's margin, the title is in line with those outside of the grid.
  root: { padding: spacing(1.5, 1.75, 0.5) },
  firstLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
}));
