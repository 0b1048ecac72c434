import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { useClock } from '@/kit/core/hooks/useClock';
import { Text } from '@/kit/core/Text';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { getMessageDateFormat } from './getMessageDateFormat';
import { ownMessage } from './messageKinds.messages';

interface MessageDateProps {
  date: Date;
  isOwn?: boolean;
}

/** Sides and colours say who writes only to those who see them: to others the date does. */
export function MessageDate({ date, isOwn = false }: MessageDateProps) {
  const { formatMessage } = useIntl();
  const { otherUserProfile } = useDiscussionData();
  const text = useClock(() => LDDateFormatter.format(date, getMessageDateFormat(date)));
  const writer = isOwn ? formatMessage(ownMessage) : otherUserProfile?.name;
  return (
    <Text
      variant="tertiaryBody2"
      color="secondary"
      align={isOwn ? 'right' : 'left'}
      accessibilityLabel={[writer, text].filter(Boolean).join(', ')}
    >
      {text}
    </Text>
  );
}
