import { useField } from 'formik';
import type { ReactNode, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { useBottomSheetModal } from '../sheet/BottomSheetModalProvider';
import { FormField, type FormFieldProps } from './FormField';
import { formMessages } from './form.messages';
import { MenuBox, type MenuBoxProps } from './MenuBox';
import { useFieldHasError } from './useFieldHasError';

type SheetOptions = Parameters<ReturnType<typeof useBottomSheetModal>['show']>[0];

export interface ModalFormFieldProps
  extends Pick<FormFieldProps, 'helpText' | 'tooltip' | 'cx' | 'testId'>,
    Pick<SheetOptions, 'ScreenHeaderProps' | 'BottomSheetProps' | 'isMenu'> {
  /** Name of the form's field whose error the frame shows. */
  fieldName: string;
  title: string;
  /** Label of the present choice. */
  selectedLabel?: string;
  /** Content of the sheet. It isn't updated while open: hand in values and setters. */
  modalContent: ReactNode;
  /** Height of the sheet. */
  variant?: 'small' | 'medium' | 'regular';
  weight?: MenuBoxProps['weight'];
  isRequired?: boolean;
  /** True for content that scrolls by itself. */
  disableModalWrapper?: boolean;
  onClick?: () => void;
  ref?: Ref<ViewInstance>;
}

const heights = { small: '40%', medium: '50%', regular: '90%' };

/** Looks like a closed menu, and opens a sheet with the control itself. */
export function ModalFormField({
  fieldName,
  title,
  selectedLabel,
  modalContent,
  variant = 'regular',
  weight,
  isRequired = true,
  disableModalWrapper,
  ScreenHeaderProps,
  BottomSheetProps,
  isMenu,
  onClick,
  ...frame
}: ModalFormFieldProps) {
  const { formatMessage } = useIntl();
  const { show } = useBottomSheetModal();
  const [, { error }] = useField(fieldName);
  const hasError = useFieldHasError(fieldName, true);
  const { testId } = frame;

  const open = () => {
    onClick?.();
    show({
      name: title,
      title,
      isMenu,
      snapPoints: [heights[variant]],
      disableWrapper: disableModalWrapper,
      content: () => modalContent,
      ScreenHeaderProps,
      ScreenContentProps: { cx: { flexGrow: 1 } },
      BottomSheetProps: { keyboardBehavior: 'extend', ...BottomSheetProps },
    });
  };

  return (
    <FormField
      {...frame}
      id={fieldName}
      label={isRequired ? title : `${title} ${formatMessage(formMessages.optional)}`}
      error={hasError && error}
    >
      <MenuBox
        aria-label={selectedLabel ? `${title}, ${selectedLabel}` : title}
        aria-haspopup="dialog"
        value={selectedLabel}
        weight={weight}
        error={hasError}
        onClick={open}
        testId={testId && `${testId}Button`}
      />
    </FormField>
  );
}
