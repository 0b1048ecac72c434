import { Switch } from '@/kit/core/form/Switch';
import { SettingRow } from '../SettingRow';

interface ToggleRowProps {
  label: string;
  checked: boolean;
  onToggle: () => void;
  testId?: string;
}

export const ToggleRow = ({ label, checked, onToggle, testId }: ToggleRowProps) => (
  <SettingRow
    label={label}
    action={<Switch aria-label={label} checked={checked} onChange={onToggle} testId={testId} />}
  />
);
