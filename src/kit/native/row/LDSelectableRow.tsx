import type { LocalSVGSource } from '../icons/createLDIcon';
import { LDCheckBoxSelected } from '../icons/LDCheckBoxSelected';
import { LDCheckBoxSelectedDisabled } from '../icons/LDCheckBoxSelectedDisabled';
import { LDCheckBoxUnselected } from '../icons/LDCheckBoxUnselected';
import { LDCheckBoxUnselectedDisabled } from '../icons/LDCheckBoxUnselectedDisabled';
import { LDRadioButtonSelected } from '../icons/LDRadioButtonSelected';
import { LDRadioButtonSelectedDisabled } from '../icons/LDRadioButtonSelectedDisabled';
import { LDRadioButtonUnselected } from '../icons/LDRadioButtonUnselected';
import { LDRadioButtonUnselectedDisabled } from '../icons/LDRadioButtonUnselectedDisabled';
import { LDFlexibleRow, type LDFlexibleRowProps } from './LDFlexibleRow';
import { useSelectable } from './LDSelectableContextProvider';

/** Check box icons, unselected first. */
const checkBoxes = {
  enabled: [LDCheckBoxUnselected, LDCheckBoxSelected],
  disabled: [LDCheckBoxUnselectedDisabled, LDCheckBoxSelectedDisabled],
} as const;

const radioButtons = {
  enabled: [LDRadioButtonUnselected, LDRadioButtonSelected],
  disabled: [LDRadioButtonUnselectedDisabled, LDRadioButtonSelectedDisabled],
} as const;

export function iconToDisplay(multiSelect: boolean, disabled: boolean, selected: boolean): LocalSVGSource {
  const icons = (multiSelect ? checkBoxes : radioButtons)[disabled ? 'disabled' : 'enabled'];
  return icons[selected ? 1 : 0];
}

export interface LDSelectableRowProps
  extends Omit<LDFlexibleRowProps, 'leftIcon' | 'clickAction' | 'rightArrowHidden' | 'isSelected'> {
  selectId: string;
  /** Selection callbacks: "will" runs before the list's selection changes, "did" after it. */
  onWillSelect?: (id: string) => void;
  onDidSelect?: (id: string) => void;
  onWillDeselect?: (id: string) => void;
  onDidDeselect?: (id: string) => void;
  /** Selected state in place of the list's own. */
  overrideSelected?: boolean;
}

/** A row that can be chosen in the `LDSelectableContextProvider` around it. */
export function LDSelectableRow({
  selectId,
  onWillSelect,
  onDidSelect,
  onWillDeselect,
  onDidDeselect,
  disabled = false,
  overrideSelected,
  ...row
}: LDSelectableRowProps) {
  const { isSelected, select, deselect, multiSelect, allowDeselection } = useSelectable();
  const selected = overrideSelected ?? isSelected(selectId);

  function press() {
    if (selected && allowDeselection) {
      onWillDeselect?.(selectId);
      deselect(selectId);
      onDidDeselect?.(selectId);
    } else {
      onWillSelect?.(selectId);
      select(selectId);
      onDidSelect?.(selectId);
    }
  }
  return (
    <LDFlexibleRow
      {...row}
      leftIcon={iconToDisplay(multiSelect, disabled, selected)}
      rightArrowHidden
      isSelected={selected}
      disabled={disabled}
      clickAction={press}
    />
  );
}
