import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Gyrant } from '@/kit/core/icons/Gyrant';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DevSettingsMenuItem } from '../menu/DevSettingsMenuItem';
import { AnimationExamplesRoute } from '../routes';
import { animationExamplesMessages as messages } from './animationExamples.messages';
import { examples } from './examples';

export function AnimationExamplesScreen() {
  useScreenEvents(AnimationExamplesRoute.AnimationExamples);
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation<StackNavigationProp<ParamListBase>>();
  return (
    <DevSettingsScreen
      title={formatMessage(messages.title)}
      headerContent={<Text variant="secondaryBody2">{formatMessage(messages.disclaimer)}</Text>}
    >
      <ScreenContent scrollable>
        {Object.keys(examples).map((example) => (
          <DevSettingsMenuItem
            key={example}
            label={example}
            Icon={Gyrant}
            onClick={() => navigate(AnimationExamplesRoute.AnimationExample, { example })}
          />
        ))}
      </ScreenContent>
    </DevSettingsScreen>
  );
}
