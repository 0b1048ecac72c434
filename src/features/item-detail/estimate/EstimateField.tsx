import { Box } from '@/kit/core/Box';
import { FormLabel } from '@/kit/core/form/FormLabel';
import { Input } from '@/kit/core/form/Input';
import { doneBar } from '@/kit/native/doneBar';

interface EstimateFieldProps {
  label: string;
  hint: string;
  value: string;
  onChange: (text: string) => void;
  onFocus: () => void;
}

/** A number of the calculator, with help beside its label. */
export const EstimateField = ({ label, hint, onChange, ...props }: EstimateFieldProps) => (
  <Box cx={{ flexGrow: 1, flexShrink: 1, flexBasis: 'auto', minWidth: 0 }}>
    <FormLabel tooltip={hint}>{label}</FormLabel>
    <Input
      {...props}
      fullWidth
      aria-label={label}
      placeholder={hint}
      inputMode="decimal"
      keyboardBar={doneBar}
      onChange={(event) => onChange(event.target.value)}
    />
  </Box>
);
