import { Clickable, type ClickableProps } from './click/Clickable';

export interface LDTouchableProps extends Omit<ClickableProps, 'onClick' | 'onLongClick'> {
  onPress?: ClickableProps['onClick'];
  disabled?: boolean;
  testID?: string;
}

export const LDTouchable = ({ onPress, testID, ...props }: LDTouchableProps) => (
  <Clickable {...props} onClick={onPress} testId={`${testID ?? 'ucl'}.touchable`} trackedID={testID} />
);
