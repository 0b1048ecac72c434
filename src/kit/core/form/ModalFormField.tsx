import { useField } from 'formik';
import type { ReactNode, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { View } from 'react-native';
import { ButtonBase } from '../ButtonBase';
import { Dropdown } from '../icons/Dropdown';
import { useBottomSheetModal } from '../sheet/BottomSheetModalProvider';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { FormField, type FormFieldProps } from './FormField';
import { formMessages } from './form.messages';
import { useFieldHasError } from './useFieldHasError';

type SheetOptions = Parameters<ReturnType<typeof useBottomSheetModal>['show']>[0];

export interface ModalFormFieldProps
  extends Pick<FormFieldProps, 'helpText' | 'tooltip' | 'cx' | 'testId'>,
    Pick<SheetOptions, 'ScreenHeaderProps' | 'BottomSheetProps'> {
  /** Whose error the frame shows. */
  fieldName: string;
  title: string;
  /** The present choice. */
  selectedLabel?: string;
  /** What the sheet shows. It isn't updated while open: hand in values and setters. */
  modalContent: ReactNode;
  /** How high the sheet is. */
  variant?: 'small' | 'medium' | 'regular';
  isRequired?: boolean;
  /** For content that scrolls by itself. */
  disableModalWrapper?: boolean;
  onClick?: () => void;
  ref?: Ref<View>;
}

const heights = { small: '40%', medium: '50%', regular: '90%' };

/** Looks like a closed menu, and opens a sheet with the control itself. */
export function ModalFormField({
  fieldName,
  title,
  selectedLabel,
  modalContent,
  variant = 'regular',
  isRequired = true,
  disableModalWrapper,
  ScreenHeaderProps,
  BottomSheetProps,
  onClick,
  ...frame
}: ModalFormFieldProps) {
  const styles = useStyles();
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
      <ButtonBase
        aria-label={selectedLabel ? `${title}, ${selectedLabel}` : title}
        aria-haspopup="dialog"
        cx={[styles.root, hasError && styles.error]}
        onClick={open}
        testId={testId && `${testId}Button`}
      >
        <Text noWrap cx={styles.label} testId={testId && `${testId}Value`}>
          {selectedLabel}
        </Text>
        <Dropdown cx={styles.mark} />
      </ButtonBase>
    </FormField>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, touchTarget }) => ({
  root: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.common.granite,
    borderRadius: shape.borderRadius,
  },
  error: { borderColor: palette.text.error },
  label: { flex: 1 },
  mark: { color: palette.common.basalt },
}));
