import { Text } from '@/kit/core/Text';
import { useProvideSearchQuery } from '../SearchQueryProvider';

interface HighlightMatchingQueryProps {
  label: string;
  testId?: string;
}

/** Highlighted part of a suggestion: what follows the typed text, or all if it begins otherwise. */
export function HighlightMatchingQuery({ label, testId }: HighlightMatchingQueryProps) {
  const typed = useProvideSearchQuery().query.trim();
  const beginning = label.slice(0, typed.length);
  const isMatch = beginning.toLowerCase() === typed.toLowerCase();
  return (
    <Text noWrap cx={{ flexShrink: 1 }} testId={testId}>
      {isMatch && beginning}
      <Text variant="primaryBody1">{isMatch ? label.slice(typed.length) : label}</Text>
    </Text>
  );
}
