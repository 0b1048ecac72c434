import { Switch } from '@/kit/core/form/Switch';

export interface LDToggleProps {
  /** What is switched, for screen readers. */
  accessibilityLabel: string;
  state: boolean;
  onChange?: (isOn: boolean) => void;
  disabled?: boolean;
  baseTestID?: string;
}

export const LDToggle = ({ accessibilityLabel, state, onChange, disabled, baseTestID }: LDToggleProps) => (
  <Switch
    aria-label={accessibilityLabel}
    checked={state}
    disabled={disabled}
    onChange={(_event, isOn) => onChange?.(isOn)}
    testId={baseTestID}
  />
);
