import { useIntl } from 'react-intl';
import { LDLocationPinOutline } from '@/kit/native/icons/LDLocationPinOutline';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDEmptyState } from '@/kit/native/LDEmptyState';
import { meetupMessages as messages } from './meetup.messages';

export function NoSpots() {
  const { formatMessage } = useIntl();
  return (
    <LDCenter>
      <LDEmptyState
        icon={LDLocationPinOutline}
        title={formatMessage(messages.emptyTitle)}
        subtitle={formatMessage(messages.emptyText)}
        baseTestID="meetup-spot"
      />
    </LDCenter>
  );
}
