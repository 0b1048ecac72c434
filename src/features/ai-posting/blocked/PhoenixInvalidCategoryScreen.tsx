import { defineMessages, useIntl } from 'react-intl';
import {
  PhoenixPostFlowElementNames,
  PhoenixPostFlowFallbackReasons,
  PhoenixPostFlowScreenNames,
} from '@/domain/ai-posting/phoenixNames';
import { usePhoenixAnalytics } from '@/domain/ai-posting/usePhoenixAnalytics';
import { useSwitchPostFlow } from '@/domain/ai-posting/useSwitchPostFlow';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { PhoenixBlockPostContent } from './PhoenixBlockPostContent';

const messages = defineMessages({
  title: {
    id: 'phoenix.PhoenixInvalidCategory.title',
    defaultMessage: "Vehicles aren't\nsupported yet.",
    description: 'The photo shows a vehicle',
  },
  description: {
    id: 'phoenix.PhoenixInvalidCategory.description',
    defaultMessage:
      "Our new posting experience doesn't support vehicles. We're working hard on adding vehicle support in the future. If you want to post a vehicle, you need to switch to the old experience.",
    description: 'What sellers of vehicles can do',
  },
  button: {
    id: 'phoenix.PhoenixInvalidCategory.button',
    defaultMessage: 'Switch back now',
    description: 'Leads to posting step by step',
  },
});

const screen_name = PhoenixPostFlowScreenNames.UnsupportedCategoryScreen;

/** Sends sellers of vehicles to the classic flow, which posts them step by step. */
export function PhoenixInvalidCategoryScreen({ onClose }: { onClose: () => void }) {
  useScreenEvents(screen_name);
  const { formatMessage } = useIntl();
  const { item } = usePhoenixPostFlow();
  const { sendFallbackEvent, trackPhoenixUICloseEvent } = usePhoenixAnalytics();
  const { switchToClassic } = useSwitchPostFlow();
  return (
    <Screen name={screen_name}>
      <PhoenixBlockPostContent
        title={formatMessage(messages.title)}
        description={formatMessage(messages.description)}
        buttonText={formatMessage(messages.button)}
        onClose={() => {
          trackPhoenixUICloseEvent(PhoenixPostFlowElementNames.UnsupportedCategory, {
            screen_name,
            category_id: item.categoryId,
          });
          onClose();
        }}
        onButtonPress={() => {
          sendFallbackEvent(item, screen_name, PhoenixPostFlowFallbackReasons.UnsupportedCategory);
          switchToClassic();
        }}
      />
    </Screen>
  );
}
