import { useField } from 'formik';
import { useState } from 'react';
import { FilterSelection } from '../filter/FilterSelection';
import type { FilterSelectionOption } from '../filter/FilterSelectionInput';
import { useBottomSheetModal } from '../sheet/BottomSheetModalProvider';
import { ModalFormField, type ModalFormFieldProps } from './ModalFormField';

export interface ModalFormFieldSelectionProps
  extends Omit<ModalFormFieldProps, 'selectedLabel' | 'modalContent' | 'disableModalWrapper' | 'isMenu'> {
  options: readonly FilterSelectionOption[];
  /** Puts a search field above the options. */
  searchable?: boolean;
  /** Called with another choice than the present one. */
  onChange?: (option: FilterSelectionOption) => void;
}

/** A choice of one option, from a sheet. */
export function ModalFormFieldSelection({
  options,
  searchable = false,
  onChange,
  ...props
}: ModalFormFieldSelectionProps) {
  const { fieldName } = props;
  const { hide } = useBottomSheetModal();
  const [{ value }, , { setValue }] = useField<string | undefined>(fieldName);
  const chosen = options.find((option) => option.value === value);

  const choose = (option: FilterSelectionOption) => {
    if (option.value !== value) onChange?.(option);
    setValue(option.value);
    hide();
  };

  return (
    <ModalFormField
      {...props}
      isMenu
      selectedLabel={chosen?.label}
      modalContent={<OptionList name={fieldName} {...{ options, searchable, chosen }} onChoose={choose} />}
    />
  );
}

interface OptionListProps {
  name: string;
  options: readonly FilterSelectionOption[];
  searchable: boolean;
  chosen?: FilterSelectionOption;
  onChoose: (option: FilterSelectionOption) => void;
}

/** Options in a sheet. The list keeps the choice itself: an open sheet isn't told of the form's. */
function OptionList({ name, options, searchable, chosen, onChoose }: OptionListProps) {
  const [selected, setSelected] = useState(chosen ? [chosen] : []);
  return (
    <FilterSelection
      name={name}
      options={options}
      value={selected}
      search={searchable}
      onChange={([option]) => {
        if (!option) return;
        setSelected([option]);
        onChoose(option);
      }}
      testId="FilterSelection"
    />
  );
}
