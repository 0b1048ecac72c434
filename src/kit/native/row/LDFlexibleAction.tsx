import { Checkbox, type ChoiceProps } from '@/kit/core/form/Choice';
import { LDText } from '../LDText';
import { LDToggle, type LDToggleProps } from '../LDToggle';

/** What can be done at the right end of a row. */
export type LDFlexibleAction =
  | { type: 'linktext'; props: string }
  | { type: 'switch'; props: LDToggleProps }
  | { type: 'check'; props: ChoiceProps<boolean> };

interface RowActionProps {
  action: LDFlexibleAction;
  baseTestID?: string;
}

export function RowAction({ action, baseTestID }: RowActionProps) {
  switch (action.type) {
    case 'linktext':
      if (typeof action.props !== 'string') {
        throw new Error('LDFlexibleAction props must be a string with linktext type');
      }
      return (
        <LDText color="link" textType="secondaryBody1" baseTestID={baseTestID}>
          {action.props}
        </LDText>
      );
    case 'switch':
      return <LDToggle {...action.props} baseTestID={baseTestID} />;
    case 'check':
      return <Checkbox {...action.props} />;
    default:
      return null;
  }
}
