import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { ListItem, type ListItemProps, ListItemText } from '@/kit/core/list/ListItem';

interface ReportReasonRowProps extends Required<Pick<ListItemProps, 'onClick'>> {
  label: string;
  cx?: ListItemProps['cx'];
  testId?: string;
}

/** A reason to choose. It leads to more precise ones or to the note. */
export const ReportReasonRow = ({ label, ...props }: ReportReasonRowProps) => (
  <ListItem {...props} divider>
    <ListItemText primary={label} />
    <ChevronRightOutlined color="secondary" />
  </ListItem>
);
