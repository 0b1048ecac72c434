import { BusinessAccountRoute } from '@/navigation/routes/account';
import { UpsellScreen } from './UpsellScreen';
import { upsellQuickRepliesMessages as messages } from './upsellQuickReplies.messages';

/** Stands in the place of the quick replies. */
export const UpsellQuickRepliesScreen = () => (
  <UpsellScreen
    name={BusinessAccountRoute.UpsellQuickReplies}
    title={messages.title}
    points={[
      [messages.improveResponseTime, messages.improveResponseTimeSubtitle],
      [messages.boostEfficiency, messages.boostEfficiencySubtitle],
      [messages.consistentCommunication, messages.consistentCommunicationSubtitle],
    ]}
    contact={messages.contactManager}
    testId="UpsellQuickReplies"
  />
);
