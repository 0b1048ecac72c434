import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ReportReasonRow } from '@/kit/features/report/ReportReasonRow';
import type { ReportReason } from '@/navigation/routes/people';

interface ReportReasonListProps {
  title: string;
  reasons: readonly ReportReason[];
  onReportReasonSelected: (reason: ReportReason) => void;
}

export function ReportReasonList({ title, reasons, onReportReasonSelected }: ReportReasonListProps) {
  const styles = useStyles();
  return (
    <Box>
      <Box cx={styles.title}>
        <Text component="h2" variant="h4">
          {title}
        </Text>
      </Box>
      {reasons.map((reason) => (
        <ReportReasonRow key={reason.id} label={reason.name} onClick={() => onReportReasonSelected(reason)} />
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ title: { padding: spacing(2) } }));
