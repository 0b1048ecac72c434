import { defineMessage, useIntl } from 'react-intl';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { PhoenixBlockPostContent } from './PhoenixBlockPostContent';

const continueAnyway = defineMessage({
  id: 'phoenix.PhoenixProhibitedContent.inaccurate',
  defaultMessage: 'Continue anyway',
  description: 'Goes on posting something that may not be allowed',
});

const screen_name = PhoenixPostFlowScreenNames.ProhibitedPostScreen;

/** The photo may show something that isn't allowed. */
export function PhoenixProhibitedContent({ onClose }: { onClose: () => void }) {
  useScreenEvents(screen_name);
  const { formatMessage } = useIntl();
  const { item, clearProhibited } = usePhoenixPostFlow();
  const { title, price, description, link, linkText } = item.prohibited ?? {};
  return (
    <Screen name={screen_name}>
      <PhoenixBlockPostContent
        {...{ price, link, linkText }}
        title={title ?? ''}
        description={description ?? ''}
        buttonText={formatMessage(continueAnyway)}
        onClose={() => {
          phoenixTrackers.trackPhoenixUICloseEvent(PhoenixPostFlowElementNames.Prohibited, {
            screen_name,
            title,
          });
          onClose();
        }}
        onButtonPress={() => {
          phoenixTrackers.trackPhoenixUIClickEvent(PhoenixPostFlowElementNames.ProhibitedContinueAnyway, {
            screen_name,
            title,
          });
          clearProhibited();
        }}
      />
    </Screen>
  );
}
