import { BusinessAccountRoute } from '@/navigation/routes/account';
import { UpsellScreen } from './UpsellScreen';
import { upsellAutoResponderMessages as messages } from './upsellAutoResponder.messages';

/** Stands in the place of the auto responder. */
export const UpsellAutoResponderScreen = () => (
  <UpsellScreen
    name={BusinessAccountRoute.UpsellAutoResponder}
    title={messages.title}
    points={[
      [messages.opportunityTitle, messages.opportunitySubtitle],
      [messages.workloadTitle, messages.workloadSubtitle],
      [messages.salesTitle, messages.salesSubtitle],
    ]}
    contact={messages.contactManager}
    testId="UpsellAutoResponder"
  />
);
