import { Text } from '@/kit/core/Text';

/** The longest text that is shown: more would take seconds to lay out. */
const LONGEST_TEXT = 1000;

interface JsonTextProps {
  data: unknown;
  /** Length of the text that the data comes from; by default of the data without spaces. */
  length?: number;
}

export const JsonText = ({ data, length = JSON.stringify(data)?.length ?? 0 }: JsonTextProps) => (
  <Text selectable variant="secondaryBody2">
    {length > LONGEST_TEXT ? 'Value is too long to display' : JSON.stringify(data, null, 8)}
  </Text>
);
