import { useScreenEvents } from '@/frame/useScreenEvents';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { selectTheme, setTheme, type ThemeState } from '@/state/slices/theme';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { ThemeRoute } from '../routes';

const choices: readonly { id: string; label: string; theme: ThemeState }[] = [
  { id: 'device', label: 'Device setting', theme: { isSystemPreference: true } },
  { id: 'light', label: 'Light mode', theme: { mode: 'light', isSystemPreference: false } },
  { id: 'dark', label: 'Dark mode', theme: { mode: 'dark', isSystemPreference: false } },
];

export function DevSettingsThemeScreen() {
  useScreenEvents(ThemeRoute.DevSettingsTheme);
  const dispatch = useAppDispatch();
  const { mode, isSystemPreference } = useAppSelector(selectTheme);
  return (
    <DevSettingsScreen title="Theme" testId="DevSettingsThemeScreen">
      <ScreenContent gutter>
        <Text component="h2" variant="h6">
          Color theme
        </Text>
        <RadioGroup
          aria-label="Color theme"
          value={isSystemPreference ? 'device' : mode}
          onChange={(_, value) => {
            const choice = choices.find(({ id }) => id === value);
            if (choice) dispatch(setTheme(choice.theme));
          }}
        >
          {choices.map(({ id, label }) => (
            <Radio key={id} value={id}>
              <Text>{label}</Text>
            </Radio>
          ))}
        </RadioGroup>
      </ScreenContent>
    </DevSettingsScreen>
  );
}
