import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { Clear } from '@/kit/core/icons/Clear';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePillStyles } from '../bar/PillButton';
import { shortcutMessages as messages } from './shortcuts.messages';
import { truncateSearchTerm } from './truncateSearchTerm';

export interface FilterBarSearchButtonProps {
  queryFilter?: string;
  onClick: () => void;
  onClear: () => void;
  searchTermTruncateLimit?: number;
  testId?: string;
}

/** Search pill: stands for the closed search field, and shows what the list is searched for. */
export function FilterBarSearchButton({
  queryFilter = '',
  onClick,
  onClear,
  searchTermTruncateLimit,
  testId,
}: FilterBarSearchButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const pill = usePillStyles();
  const idOf = (part: string) => testId && `${testId}${part}`;
  const hasQuery = queryFilter !== '';
  return (
    <Box cx={[pill.root, hasQuery && pill.active]} testId={testId}>
      <ButtonBase
        aria-label={formatMessage(messages.open)}
        hitSlop={{ top: 6, bottom: 6 }}
        onClick={onClick}
        cx={styles.content}
        testId={idOf(hasQuery ? 'ButtonWithTerm' : 'Button')}
      >
        <SearchOutlined fontSize="small" />
        {hasQuery && (
          <Text variant="secondaryBody1">{truncateSearchTerm(queryFilter, searchTermTruncateLimit)}</Text>
        )}
      </ButtonBase>
      {hasQuery && (
        <IconButton
          aria-label={formatMessage(messages.clear)}
          hitSlop={6}
          onClick={onClear}
          cx={styles.clear}
          testId={idOf('Clear')}
        >
          <Clear fontSize="small" />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  clear: { width: 32, height: 32, marginRight: spacing(-1) },
}));
