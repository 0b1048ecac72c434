import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { SearchBarExpandingState as State } from '@/domain/filters/shortcuts/SearchBarExpandingState';
import { Box } from '@/kit/core/Box';
import { useDraft } from '@/kit/core/hooks/useDraft';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { SearchInput } from '@/kit/features/search/SearchInput';
import { postManagementMessages as messages } from './postManagement.messages';

interface PostManagementSearchBoxProps {
  expandingState: State;
  onClose: () => void;
  onFocus?: () => void;
  /** The list's current search; what is typed counts once it is submitted. */
  queryFilter: string;
  setQueryFilter: (text: string) => void;
  testId?: string;
}

/** Search field that the pill grows into. It's focused before it's seen, so that the keyboard is there. */
export function PostManagementSearchBox({
  expandingState,
  onClose,
  onFocus,
  queryFilter,
  setQueryFilter,
  testId,
}: PostManagementSearchBoxProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const field = useRef<TextInputInstance>(null);
  const [draft, setDraft] = useDraft(queryFilter);
  useEffect(() => {
    if (expandingState === State.Expanding) field.current?.focus();
  }, [expandingState]);

  function close() {
    field.current?.blur();
    onClose();
  }

  return (
    <Box
      // Hidden search field: neither the keyboard nor a screen reader finds it behind the pills.
      hidden={expandingState === State.Closed || expandingState === State.Shrinking}
      cx={expandingState === State.Open ? styles.open : styles.rising}
    >
      <SearchInput
        id="MyListingsSearchBar"
        role="searchbox"
        inputRef={field}
        placeholderText={formatMessage(messages.searchPlaceholder)}
        value={draft}
        onChange={setDraft}
        onClear={() => setDraft('')}
        onSearch={() => {
          setQueryFilter(draft);
          close();
        }}
        onFocus={() => {
          setDraft(queryFilter);
          onFocus?.();
        }}
        onCancel={close}
        showCancel
        testId={testId}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  open: { minHeight: spacing(5.5), paddingLeft: spacing(2) },
  rising: { position: 'absolute', inset: 0, opacity: 0 },
}));
