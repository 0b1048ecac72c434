import { useField } from 'formik';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/createListeners';
import { FilterSelection } from '../filter/FilterSelection';
import type { FilterSelectionOption } from '../filter/FilterSelectionInput';
import { useBottomSheetModal } from '../sheet/BottomSheetModalProvider';
import { WhenLoaded } from '../WhenLoaded';
import { ModalFormField, type ModalFormFieldProps } from './ModalFormField';

export interface ModalFormFieldSelectionProps
  extends Omit<ModalFormFieldProps, 'selectedLabel' | 'modalContent' | 'disableModalWrapper' | 'isMenu'> {
  /** Undefined until they are known: the sheet then shows that they load, or why they are missing. */
  options: Options | undefined;
  error?: unknown;
  /** Asks for the options again. */
  onRetry?: () => unknown;
  /** Puts a search field above the options. */
  searchable?: boolean;
  /** Called with another choice than the present one. */
  onChange?: (option: FilterSelectionOption) => void;
}

type Options = readonly FilterSelectionOption[];

interface Offer {
  options: Options | undefined;
  error: unknown;
}

/** Options in an open sheet, which isn't drawn anew with the form: those that come late reach it by way of this. */
function createOffer(offer: Offer) {
  const listeners = createListeners();
  return {
    read: () => offer,
    change: (latest: Offer) => {
      offer = latest;
      listeners.tell();
    },
    onChange: listeners.add,
  };
}

/** A choice of one option, from a sheet. */
export function ModalFormFieldSelection({
  options,
  error,
  onRetry = () => undefined,
  searchable = false,
  onChange,
  ...props
}: ModalFormFieldSelectionProps) {
  const { fieldName } = props;
  const { hide } = useBottomSheetModal();
  const [{ value }, , { setValue }] = useField<string | undefined>(fieldName);
  const [offer] = useState(() => createOffer({ options, error }));
  useEffect(() => offer.change({ options, error }), [offer, options, error]);

  const choose = (option: FilterSelectionOption) => {
    if (option.value !== value) onChange?.(option);
    setValue(option.value);
    hide();
  };

  return (
    <ModalFormField
      {...props}
      isMenu
      selectedLabel={options?.find((option) => option.value === value)?.label}
      modalContent={
        <OptionList name={fieldName} {...{ offer, searchable, value, onRetry }} onChoose={choose} />
      }
    />
  );
}

interface OptionListProps {
  name: string;
  offer: ReturnType<typeof createOffer>;
  searchable: boolean;
  value?: string;
  onRetry: () => unknown;
  onChoose: (option: FilterSelectionOption) => void;
}

/** Options in a sheet. The list keeps the choice itself: an open sheet isn't told of the form's. */
function OptionList({ name, offer, searchable, value, onRetry, onChoose }: OptionListProps) {
  const { options: known, error } = useSyncExternalStore(offer.onChange, offer.read);
  const [selected, setSelected] = useState(value);
  return (
    <WhenLoaded data={known} error={error} onRetry={onRetry}>
      {(options) => (
        <FilterSelection
          name={name}
          options={options}
          value={options.filter((option) => option.value === selected)}
          search={searchable}
          onChange={([option]) => {
            if (!option) return;
            setSelected(option.value);
            onChoose(option);
          }}
          testId="FilterSelection"
        />
      )}
    </WhenLoaded>
  );
}
