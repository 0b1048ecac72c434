import { Clickable, type ClickableProps } from '@/kit/native/click/Clickable';

export interface LDClickableProps extends ClickableProps {
  disabled?: boolean;
  hitSlop?: number;
  onClickIn?: () => void;
  baseTestID?: string;
}

/** A pressable area of any look, such as a tile. */
export function LDClickable({ baseTestID = 'ucl', ...props }: LDClickableProps) {
  const testID = `${baseTestID}.pressable`;
  return <Clickable {...props} testId={testID} trackedID={testID} />;
}
