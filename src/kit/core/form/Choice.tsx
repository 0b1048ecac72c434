import { type ReactNode, type Ref, use } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { CheckOutlined } from '../icons/CheckOutlined';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { type FieldEvent, fieldEvent } from './fieldEvent';
import { RadioGroupContext } from './RadioGroupContext';

/** A choice is named by the text inside it, or by a label of its own. */
export type ChoiceName =
  { children: ReactNode; 'aria-label'?: string } | { children?: undefined; 'aria-label': string };

export type ChoiceProps<T> = ChoiceName & {
  name?: string;
  checked?: boolean;
  disabled?: boolean;
  /** Screen readers say it after the name: for texts of the row that the name leaves out. */
  accessibilityHint?: string;
  onChange?: (event: FieldEvent<T>, value: T) => void;
  onBlur?: () => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
};

type ChoiceRowProps<T> = Omit<ChoiceProps<T>, 'children' | 'aria-label'> & {
  role: 'checkbox' | 'radio' | 'switch';
  /** Value that a press chooses. */
  value: T;
  children: ReactNode;
};

/** A row that can be pressed as a whole. */
export function ChoiceRow<T>({
  name,
  value,
  checked = false,
  disabled,
  onChange,
  cx,
  ...props
}: ChoiceRowProps<T>) {
  const styles = useStyles();
  return (
    <ButtonBase
      {...props}
      aria-checked={checked}
      disabled={disabled}
      cx={[styles.row, disabled && styles.disabled, cx]}
      onClick={() => onChange?.(fieldEvent(name, value), value)}
    />
  );
}

export function Checkbox({ checked = false, children, ...props }: ChoiceProps<boolean>) {
  const styles = useStyles();
  return (
    <ChoiceRow role="checkbox" {...props} checked={checked} value={!checked}>
      <Box cx={[styles.mark, styles.square, checked && styles.filled]}>
        {checked && <CheckOutlined cx={styles.check} />}
      </Box>
      {children}
    </ChoiceRow>
  );
}

/** A radio button. Inside a `RadioGroup` it is on when its value is the group's. */
export function Radio({ children, onChange, ...props }: ChoiceProps<string> & { value: string }) {
  const group = use(RadioGroupContext);
  const { checked = group?.value === props.value } = props;
  const change: typeof onChange = (event, value) => {
    group?.choose(value);
    onChange?.(event, value);
  };
  return (
    <ChoiceRow role="radio" {...props} checked={checked} onChange={change}>
      <RadioMark checked={checked} />
      {children}
    </ChoiceRow>
  );
}

/** The round mark of a radio alone, for what is pressed as a whole and says itself whether it is chosen. */
export function RadioMark({ checked, testId }: { checked: boolean; testId?: string }) {
  const styles = useStyles();
  return (
    <Box cx={[styles.mark, styles.round, checked && styles.chosen]} testId={testId}>
      {checked && <Box cx={styles.dot} />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  row: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  disabled: { opacity: 0.65 },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: palette.common.granite,
  },
  square: { borderRadius: 6 },
  round: { borderRadius: 12 },
  filled: { borderColor: palette.primary.main, backgroundColor: palette.primary.main },
  check: { width: 18, height: 18, color: palette.primary.contrastText },
  chosen: { borderColor: palette.primary.main },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: palette.primary.main },
}));
