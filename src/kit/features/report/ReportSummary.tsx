import { Box, type BoxProps } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';

interface ReportSummaryProps extends BoxProps {
  title: string;
}

/** A part of the report in the user's own words and choices. */
export const ReportSummary = ({ title, children, ...props }: ReportSummaryProps) => (
  <Box {...props}>
    <Text component="h3" variant="primaryBody1">
      {title}
    </Text>
    <Text>{children}</Text>
  </Box>
);
