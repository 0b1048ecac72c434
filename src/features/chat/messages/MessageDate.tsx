import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { Text } from '@/kit/core/Text';
import { getMessageDateFormat } from './getMessageDateFormat';

interface MessageDateProps {
  date: Date;
  isOwn?: boolean;
}

export const MessageDate = ({ date, isOwn = false }: MessageDateProps) => (
  <Text variant="tertiaryBody2" color="secondary" align={isOwn ? 'right' : 'left'}>
    {LDDateFormatter.format(date, getMessageDateFormat(date))}
  </Text>
);
