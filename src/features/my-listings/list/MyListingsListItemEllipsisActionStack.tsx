import { useIntl } from 'react-intl';
import { useActionSheet } from '@/frame/useActionSheet';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { rowMessages as messages } from './row.messages';

interface MyListingsListItemEllipsisActionStackProps {
  actions: readonly { title: string; onClick: () => void }[];
  testId?: string;
}

/** Menu with a listing's actions besides the one button that shows. */
export function MyListingsListItemEllipsisActionStack({
  actions,
  testId,
}: MyListingsListItemEllipsisActionStackProps) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  const open = () =>
    show(
      {
        options: [...actions.map(({ title }) => title), formatMessage(commonActions.cancel)],
        cancelButtonIndex: actions.length,
      },
      (index) => actions[index]?.onClick(),
    );
  return (
    <IconButton aria-label={formatMessage(messages.more)} onClick={open} testId={testId}>
      <Ellipsis color="primary" />
    </IconButton>
  );
}
