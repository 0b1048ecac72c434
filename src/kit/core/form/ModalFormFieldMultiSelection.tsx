import { useField } from 'formik';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useConfirmationDialogIfNeeded } from '../dialog/useConfirmationDialogIfNeeded';
import type { FilterSelectionOption } from '../filter/FilterSelectionInput';
import { CloseButton } from '../screen/CloseButton';
import { useBottomSheetModal } from '../sheet/BottomSheetModalProvider';
import { ModalFormField, type ModalFormFieldProps } from './ModalFormField';
import { MultiSelectionSheet } from './MultiSelectionSheet';
import {
  multiSelectionMessages as messages,
  mostMessage,
  plusMoreMessage,
  tooFewMessage,
} from './multiSelection.messages';

type Options = readonly FilterSelectionOption[];

export interface ModalFormFieldMultiSelectionProps
  extends Omit<ModalFormFieldProps, 'selectedLabel' | 'modalContent' | 'disableModalWrapper'> {
  options: Options;
  /** Called with another choice than the present one, before the form has it. */
  onChange?: (options: Options) => void;
  searchable?: boolean;
  selectionMinLimit?: number;
  minLimitErrorText?: string;
  /** 0 sets no limit either. */
  selectionMaxLimit?: number;
  maxLimitHintText?: string;
  /** Asks before a changed choice is given up. */
  enableDismissConfirmation?: boolean;
}

const isSame = (one: readonly string[], other: readonly string[]) =>
  [...one].sort().join() === [...other].sort().join();

const valuesOf = (options: Options) => options.map(({ value }) => value);

/** A choice of several options, from a sheet. The form has it once "Add" is pressed. */
export function ModalFormFieldMultiSelection({
  options,
  onChange,
  searchable = false,
  isRequired,
  selectionMinLimit = 1,
  minLimitErrorText,
  selectionMaxLimit,
  maxLimitHintText,
  enableDismissConfirmation = false,
  ...props
}: ModalFormFieldMultiSelectionProps) {
  const { formatMessage } = useIntl();
  const { hide } = useBottomSheetModal();
  const { openConfirmationDialogIfNeeded } = useConfirmationDialogIfNeeded();
  const [{ value = [] }, , { setValue }] = useField<string[] | undefined>(props.fieldName);
  const committed = options.filter((option) => value.includes(option.value));
  /** Options that are ticked in the open sheet. */
  const pending = useRef<Options>(committed);

  const [first, ...others] = committed;
  const more = others.length > 0 ? formatMessage(plusMoreMessage, { remainingOptions: others.length }) : '';

  const commit = (chosen: Options) => {
    if (!isSame(valuesOf(chosen), value)) {
      onChange?.(chosen);
      setValue(valuesOf(chosen));
    }
    hide();
  };
  const dismiss = () =>
    openConfirmationDialogIfNeeded({
      description: formatMessage(messages.dialogDescription),
      hasChanged: !isSame(valuesOf(pending.current), value),
      onConfirm: hide,
    });

  return (
    <ModalFormField
      {...props}
      isRequired={isRequired}
      selectedLabel={first && first.label + more}
      onClick={() => {
        pending.current = committed;
        props.onClick?.();
      }}
      disableModalWrapper
      ScreenHeaderProps={
        enableDismissConfirmation
          ? {
              rightAction: <CloseButton onClick={dismiss} testId="ModalFormFieldMultiSelectionClose" />,
            }
          : undefined
      }
      BottomSheetProps={enableDismissConfirmation ? { onLeave: dismiss } : undefined}
      modalContent={
        <MultiSelectionSheet
          name={props.fieldName}
          options={options}
          initialChoice={committed}
          searchable={searchable}
          least={isRequired ? selectionMinLimit : 0}
          tooFewText={minLimitErrorText ?? formatMessage(tooFewMessage, { selectionMinLimit })}
          most={selectionMaxLimit || undefined}
          mostText={
            selectionMaxLimit
              ? (maxLimitHintText ?? formatMessage(mostMessage, { selectionMaxLimit }))
              : undefined
          }
          onTick={(chosen) => {
            pending.current = chosen;
          }}
          onCommit={commit}
        />
      }
    />
  );
}
