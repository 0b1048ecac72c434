import type { ButtonBaseProps } from '@/kit/core/ButtonBase';
import { Clickable, type ClickableProps } from './click/Clickable';

export interface LDClickableOpacityProps
  extends ClickableProps,
    Pick<ButtonBaseProps, 'onClickIn' | 'disabled' | 'hitSlop' | 'leadsBack' | 'ref'> {
  /** 1 for areas that don't dim while pressed. */
  activeOpacity?: 1;
  baseTestID?: string;
}

export function LDClickableOpacity({ activeOpacity, baseTestID = 'ucl', ...props }: LDClickableOpacityProps) {
  const testID = `${baseTestID}.touchable-opacity`;
  return <Clickable {...props} feedback={activeOpacity !== 1} testId={testID} trackedID={testID} />;
}
