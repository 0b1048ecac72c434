import { type MessageDescriptor, useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** Purchase notices: tells in a dialog what is no failure, but must be read. */
export function useNotice() {
  const { formatMessage } = useIntl();
  return (title: MessageDescriptor, message: MessageDescriptor) =>
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(title),
        body: formatMessage(message),
        affirmText: formatMessage(commonActions.ok),
      }),
    );
}
