import { useState } from 'react';
import { Divider } from '@/kit/core/Divider';
import { Switch } from '@/kit/core/form/Switch';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { useOnFocus } from '@/navigation/useOnFocus';
import { nativeStartMarks } from '@/platform/device/performance';
import {
  hidePerformanceHelper,
  selectShowPerformanceHelper,
  showPerformanceHelper,
} from '@/state/slices/devSettings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { SettingRow } from '../SettingRow';
import { createMarkRows, type MarkRow } from './markRows';
import { StartTimes } from './StartTimes';

/** How long the start took, and all that has been marked since. */
export function DevSettingsPerformanceScreen() {
  const dispatch = useAppDispatch();
  const isHelperShown = useAppSelector(selectShowPerformanceHelper);
  const [rows, setRows] = useState<readonly MarkRow[]>([]);

  useOnFocus(() =>
    setRows(createMarkRows(nativeStartMarks(), performance.getEntriesByType('mark') as PerformanceMark[])),
  );

  return (
    <DevSettingsScreen title="Performance">
      <ScreenContent gutter scrollable>
        <SettingRow
          label="Show performance helper"
          description="Toggle the performance helper"
          action={
            <Switch
              aria-label="Show performance helper"
              checked={isHelperShown}
              onChange={() => dispatch(isHelperShown ? hidePerformanceHelper() : showPerformanceHelper())}
              testId="PerformanceHelperSwitch"
            />
          }
        />
        <Divider />
        <StartTimes />
        <Divider />
        {rows.map(({ order, duration, label }) => (
          <Text key={order} variant="secondaryBody2">
            {`${duration.toFixed(3)} ${label}`}
          </Text>
        ))}
      </ScreenContent>
    </DevSettingsScreen>
  );
}
