import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { LocalSVGSource } from '../icons/createLDIcon';
import { LDActionRightChevron } from '../icons/LDActionRightChevron';
import { LDClickableOpacity } from '../LDClickableOpacity';
import { LDSVG } from '../LDSVG';
import { LDText } from '../LDText';
import type { TextColor } from '../theme/textColors';
import type { TextType } from '../theme/textTypes';
import { type LDFlexibleAction, RowAction } from './LDFlexibleAction';

interface SubContent {
  subText?: string;
  /** A link in the second line. */
  clickableSubText?: string;
  clickableSubTextClickAction?: () => void;
}

export interface LDFlexibleRowProps {
  mainContent: string;
  mainContentTextType?: TextType;
  mainContentTint?: TextColor;
  /** The second line. */
  subContent?: string | SubContent;
  leftIcon?: LocalSVGSource;
  /** For long texts: the icon stands beside their first line. */
  leftAlignIconTop?: boolean;
  rightIcon?: LocalSVGSource;
  iconTint?: TextColor;
  rightArrowHidden?: boolean;
  rightAction?: LDFlexibleAction;
  clickAction?: () => void;
  /** For a row that can be chosen among others: whether it is. */
  isSelected?: boolean;
  disabled?: boolean;
  /** The least height; a text that needs more gets it. */
  height?: number;
  doNotApplyHorizontalPadding?: boolean;
  baseTestID?: string;
}

/** A row of a list of settings or choices. */
export function LDFlexibleRow({
  mainContent,
  mainContentTextType,
  mainContentTint,
  subContent,
  leftIcon,
  leftAlignIconTop = false,
  rightIcon,
  iconTint,
  rightArrowHidden = false,
  rightAction,
  clickAction,
  isSelected,
  disabled,
  height = 48,
  doNotApplyHorizontalPadding = false,
  baseTestID,
}: LDFlexibleRowProps) {
  const styles = useStyles();
  const { subText, clickableSubText, clickableSubTextClickAction }: SubContent =
    typeof subContent === 'string' ? { subText: subContent } : (subContent ?? {});
  // Rows with a control aren't pressable as a whole: it can't lie within another button.
  const hasControl = rightAction && rightAction.type !== 'linktext';
  const second = subText && (
    <LDText textType="secondaryBody2" color="secondary">
      {subText}
    </LDText>
  );

  const content = (
    <>
      {leftIcon && <LDSVG localSVG={leftIcon} tint={iconTint} style={leftAlignIconTop && styles.atTop} />}
      <Box cx={styles.texts}>
        <LDText textType={mainContentTextType} color={mainContentTint}>
          {mainContent}
        </LDText>
        {!clickableSubText && second}
      </Box>
      {rightAction && !hasControl && <RowAction action={rightAction} baseTestID={baseTestID} />}
      {rightIcon && <LDSVG localSVG={rightIcon} tint={iconTint} />}
      {!rightArrowHidden && <LDSVG localSVG={LDActionRightChevron} tint="secondary" />}
    </>
  );

  return (
    <Box cx={[styles.root, { minHeight: height }, !doNotApplyHorizontalPadding && styles.gutter]}>
      <Box cx={styles.line}>
        {clickAction ? (
          <LDClickableOpacity
            onClick={clickAction}
            isSelected={isSelected}
            disabled={disabled}
            baseTestID={baseTestID}
            style={[styles.line, styles.content, { minHeight: height }]}
          >
            {content}
          </LDClickableOpacity>
        ) : (
          <Box cx={[styles.line, styles.content]}>{content}</Box>
        )}
        {hasControl && <RowAction action={rightAction} baseTestID={baseTestID} />}
      </Box>
      {clickableSubText && (
        <Box cx={[styles.links, leftIcon && { paddingLeft: leftIcon.size.width + GAP }]}>
          {second}
          <LDText textType="secondaryBody2" color="link" onPress={clickableSubTextClickAction}>
            {clickableSubText}
          </LDText>
        </Box>
      )}
    </Box>
  );
}

const GAP = 16;

const useStyles = makeStyles(({ spacing }) => ({
  root: { justifyContent: 'center' },
  gutter: { paddingHorizontal: spacing(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  content: { flex: 1 },
  texts: { flex: 1, paddingVertical: spacing(0.5) },
  atTop: { alignSelf: 'flex-start', paddingTop: spacing(0.5) },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(0.5), paddingBottom: spacing(1) },
}));
