import { Clickable, type ClickableProps } from './click/Clickable';

export interface LDClickableWithoutFeedbackProps extends ClickableProps {
  testID?: string;
}

export const LDClickableWithoutFeedback = ({ testID, ...props }: LDClickableWithoutFeedbackProps) => (
  <Clickable
    {...props}
    feedback={false}
    testId={testID ?? 'ucl.ld-clickable-without-feedback'}
    trackedID={testID}
  />
);
