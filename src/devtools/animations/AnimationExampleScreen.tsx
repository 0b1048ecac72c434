import { useRoute } from '@react-navigation/native';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { examples } from './examples';

export function AnimationExampleScreen() {
  const { example = '' } = (useRoute().params ?? {}) as { example?: string };
  const Example = examples[example];
  return (
    <DevSettingsScreen title={example}>
      <ScreenContent>{Example && <Example />}</ScreenContent>
    </DevSettingsScreen>
  );
}
