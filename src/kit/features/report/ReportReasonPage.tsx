import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { ListItem, ListItemText } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ReportReasonRow } from './ReportReasonRow';
import type { ReportReason } from './reportReason';

interface ReportReasonPageProps<Reason extends ReportReason> {
  question: string;
  /** The reason chosen before, of which the listed ones are parts. */
  subTitle?: string;
  reasons: readonly Reason[];
  onChoose: (reason: Reason) => void;
  testId?: string;
}

export function ReportReasonPage<Reason extends ReportReason>({
  question,
  subTitle,
  reasons,
  onChoose,
  testId,
}: ReportReasonPageProps<Reason>) {
  const styles = useStyles();
  return (
    <DialogContent scrollable cx={styles.root}>
      <Text component="h3" variant="primaryBody1" cx={styles.question}>
        {question}
      </Text>
      {subTitle && (
        <ListItem divider>
          <ListItemText primary={subTitle} variant="primaryBody1" />
          <CheckOutlined color="primary" />
        </ListItem>
      )}
      {reasons.map((reason) => (
        <ReportReasonRow
          key={reason.value}
          label={reason.label}
          cx={subTitle && styles.indented}
          onClick={() => onChoose(reason)}
          testId={testId}
        />
      ))}
    </DialogContent>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: 0, padding: 0 },
  question: { padding: spacing(2) },
  indented: { paddingLeft: spacing(4) },
}));
