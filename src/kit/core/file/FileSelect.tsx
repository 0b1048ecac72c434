import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { logError } from '@/platform/debugLog';
import { type ChosenFile, chooseFile } from '@/platform/photos/fileChooser';
import { Alert } from '@/platform/screen/alert';
import { Button, type ButtonProps } from '../Button';
import type { Cx } from '../theme/cx';
import { fileMessages, tooLargeMessage } from './file.messages';

export interface FileSelectProps {
  /** Accepted MIME types, such as "image/jpeg". */
  fileTypes: readonly string[];
  /** Largest accepted size, in bytes. */
  maxSize?: number;
  onSelect: (choice: { files: ChosenFile[] }) => void;
  ButtonProps?: Omit<ButtonProps, 'onClick' | 'children' | 'ref'>;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  /** The button's label. */
  children: ButtonProps['children'];
}

/** A button that asks for a file, and says why it refuses one. */
export function FileSelect({
  fileTypes,
  maxSize = 10_000_000,
  onSelect,
  ButtonProps: buttonProps,
  ...props
}: FileSelectProps) {
  const { formatMessage } = useIntl();
  const choose = async () => {
    const file = await chooseFile(fileTypes);
    if (!file) return;
    const { type, size } = file;
    if (type && !fileTypes.includes(type)) {
      Alert.alert(formatMessage(fileMessages.refused), formatMessage(fileMessages.otherType));
    } else if (size > maxSize) {
      Alert.alert(
        formatMessage(fileMessages.refused),
        formatMessage(tooLargeMessage, { size: maxSize / 1_000_000 }),
      );
    } else onSelect({ files: [file] });
  };
  return (
    <Button
      {...buttonProps}
      {...props}
      onClick={() => choose().catch((error) => logError(error, 'choosing a file'))}
    />
  );
}
