import { useRoute } from '@react-navigation/native';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { examples } from './examples';
import { ParticleExample } from './particles/ParticleExample';
import { SparklingTitle } from './particles/SparklingTitle';

export function AnimationExampleScreen() {
  const { example = '' } = (useRoute().params ?? {}) as { example?: string };
  const Example = examples[example];
  return (
    <DevSettingsScreen
      title={Example === ParticleExample ? <SparklingTitle>{example}</SparklingTitle> : example}
    >
      <ScreenContent>{Example && <Example />}</ScreenContent>
    </DevSettingsScreen>
  );
}
