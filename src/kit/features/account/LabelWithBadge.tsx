import { Badge } from '@/kit/core/Badge';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';

interface LabelWithBadgeProps {
  label: string;
  showBadge?: boolean;
  testId?: string;
}

/** A label with a dot at its corner while something about it waits for the user. */
export function LabelWithBadge({ label, showBadge = false, testId }: LabelWithBadgeProps) {
  const text = <Text testId={testId}>{label}</Text>;
  if (!showBadge) return text;
  return (
    <Box cx={{ flexWrap: 'wrap' }}>
      <Badge variant="dot" offsetX={-6} offsetY={8} testId={testId && `${testId}Badge`}>
        {text}
      </Badge>
    </Box>
  );
}
