import type { ReactElement } from 'react';
import { Box } from '@/kit/core/Box';
import type { NamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';
import { Clickable } from './click/Clickable';
import { LDText } from './LDText';
import type { TextColor } from './theme/textColors';
import type { TextType } from './theme/textTypes';
import { baseMargin } from './theme/useMargin';

export interface PillData {
  text: string;
  icon?: ReactElement;
  onClick?: () => void;
  textType?: TextType;
  textColor?: TextColor;
  pillColor?: NamedColor;
  border?: boolean;
  borderColor?: NamedColor;
  /** Padding in base margins. */
  paddingStepHorizontal?: number;
  paddingStepVertical?: number;
  numberOfLines?: number;
  baseTestID?: string;
}

/** Space to the right of every pill. */
export const CONTAINER_MARGIN = 8;
const PADDING = 8;
const BORDER_WIDTH = 1;

const borderWidth = (border = false) => (border ? BORDER_WIDTH : 0);

/** Padding of a pill. A border takes its room from it, so that all pills of a row are equally high. */
export function determinePadding(
  margin: number,
  paddingStepHorizontal?: number,
  paddingStepVertical?: number,
  border?: boolean,
) {
  const padding = (steps?: number) => (steps ? steps * margin : PADDING) - borderWidth(border);
  return { paddingHorizontal: padding(paddingStepHorizontal), paddingVertical: padding(paddingStepVertical) };
}

/** A rounded chip, for what has become of a listing. */
export function LDPill({ data }: { data: PillData }) {
  const { common } = useTheme().palette;
  const { text, icon, onClick, border, baseTestID = 'ucl' } = data;
  const testId = `${baseTestID}.pill`;
  const look = {
    flexDirection: 'row',
    alignItems: 'center',
    gap: baseMargin,
    marginRight: CONTAINER_MARGIN,
    ...determinePadding(baseMargin, data.paddingStepHorizontal, data.paddingStepVertical, border),
    borderRadius: 14,
    borderWidth: borderWidth(border),
    borderColor: common[data.borderColor ?? 'limestone'],
    backgroundColor: common[data.pillColor ?? 'limestone'],
  } as const;
  const content = (
    <>
      {icon}
      <LDText
        textType={data.textType ?? 'secondaryBody1'}
        color={data.textColor}
        numberOfLines={data.numberOfLines}
        baseTestID={testId}
      >
        {text}
      </LDText>
    </>
  );
  return onClick ? (
    <Clickable onClick={onClick} hitSlop={baseMargin} style={look} trackedID={testId}>
      {content}
    </Clickable>
  ) : (
    <Box cx={look}>{content}</Box>
  );
}
