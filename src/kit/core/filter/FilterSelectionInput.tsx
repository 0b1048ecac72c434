import { Box } from '../Box';
import { Checkbox, Radio } from '../form/Choice';
import { Text } from '../Text';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';

export interface FilterSelectionOption {
  /** Unique among the options. */
  id: string | number;
  label: string;
  value: string;
  subLabel?: string;
}

export interface FilterSelectionInputProps {
  option: FilterSelectionOption;
  name: string;
  multiple?: boolean;
  checked: boolean;
  /** Called with whether the row is checked from now on. */
  onChange: (option: FilterSelectionOption, checked: boolean) => void;
  cx?: Cx;
  testId?: string;
}

/** A row of a `FilterSelection`. */
export function FilterSelectionInput({
  option,
  multiple = false,
  checked,
  onChange,
  ...props
}: FilterSelectionInputProps) {
  const styles = useStyles();
  const { label, subLabel, value } = option;
  const change = () => onChange(option, !checked);
  const content = (
    <Box cx={styles.texts}>
      <Text>{label}</Text>
      {subLabel ? (
        <Text variant="secondaryBody2" color="secondary">
          {subLabel}
        </Text>
      ) : null}
    </Box>
  );
  return multiple ? (
    <Checkbox {...props} checked={checked} onChange={change}>
      {content}
    </Checkbox>
  ) : (
    <Radio {...props} value={value} checked={checked} onChange={change}>
      {content}
    </Radio>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ texts: { flex: 1, paddingVertical: spacing(1.5) } }));
