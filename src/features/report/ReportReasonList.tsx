import { Box } from '@/kit/core/Box';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { ListItem, ListItemText } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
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
        <ListItem key={reason.id} divider onClick={() => onReportReasonSelected(reason)}>
          <ListItemText primary={reason.name} />
          <ChevronRightOutlined cx={styles.chevron} />
        </ListItem>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  title: { padding: spacing(2) },
  chevron: { color: palette.text.secondary },
}));
