import { use } from 'react';
import { Box } from '../Box';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { type ChoiceProps, Radio } from './Choice';
import { RadioGroupContext } from './RadioGroupContext';

export interface RadioBoxProps
  extends Pick<ChoiceProps<string>, 'name' | 'checked' | 'disabled' | 'onChange' | 'testId' | 'ref'> {
  id?: string;
  value: string;
  label: string;
  /** Explanation of the choice. */
  text?: string;
  onPress?: () => void;
}

/** One choice of a radio group with a frame and an explanation; the whole box can be pressed. */
export function RadioBox({ label, text, onChange, onPress, ...props }: RadioBoxProps) {
  const styles = useStyles();
  const group = use(RadioGroupContext);
  const { checked = group?.value === props.value } = props;
  return (
    <Radio
      {...props}
      onChange={(event, value) => {
        onChange?.(event, value);
        onPress?.();
      }}
      cx={[styles.root, checked && styles.checked]}
    >
      <Box cx={styles.texts}>
        <Text variant="primaryBody1">{label}</Text>
        {text ? (
          <Text variant="secondaryBody2" color="secondary">
            {text}
          </Text>
        ) : null}
      </Box>
    </Radio>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.common.granite,
    borderRadius: shape.borderRadius,
  },
  checked: { borderColor: palette.primary.main, boxShadow: `0 0 0 1px ${palette.primary.main}` },
  texts: { flex: 1, gap: spacing(0.5) },
}));
