import { useRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { useDraft } from '@/kit/core/hooks/useDraft';
import { SearchInput } from '@/kit/features/search/SearchInput';
import { SearchBarExpandingState } from './SearchBarExpandingState';
import { shortcutMessages as messages } from './shortcuts.messages';

interface OpenSearchBoxProps {
  id: string;
  /** The list's current search; what is typed counts once it is submitted. */
  queryFilter?: string;
  onQueryChange: (text: string) => void;
  /** Desktop: the field always stands beside the filters. */
  isDesktop: boolean;
  placeholder?: string;
  onClose?: () => void;
  /** The search field was emptied, which changes nothing yet. */
  onClear?: () => void;
  onFocus?: () => void;
  testId?: string;
}

export interface FilterBarSearchBoxProps extends OpenSearchBoxProps {
  expandingState: SearchBarExpandingState;
}

/** The search field of a row of filters. Each opening starts with what the list is searched for. */
export const FilterBarSearchBox = ({ expandingState, ...props }: FilterBarSearchBoxProps) =>
  expandingState === SearchBarExpandingState.Open ? <OpenSearchBox {...props} /> : null;

function OpenSearchBox({
  id,
  queryFilter = '',
  onQueryChange,
  isDesktop,
  placeholder,
  onClose,
  onClear,
  onFocus,
  testId,
}: OpenSearchBoxProps) {
  const { formatMessage } = useIntl();
  const field = useRef<TextInputInstance>(null);
  const [draft, setDraft] = useDraft(queryFilter);

  function close() {
    field.current?.blur();
    onClose?.();
  }

  return (
    <SearchInput
      id={id}
      role="searchbox"
      inputRef={field}
      autoFocus={!isDesktop}
      placeholderText={placeholder}
      value={draft}
      onChange={setDraft}
      submitLabel={formatMessage(messages.submit)}
      onSearch={() => {
        onQueryChange(draft);
        close();
      }}
      onClear={() => {
        setDraft('');
        onClear?.();
      }}
      onFocus={onFocus}
      showCancel={!isDesktop}
      onCancel={close}
      cx={isDesktop ? { width: 320 } : { width: '100%', paddingHorizontal: 16 }}
      testId={testId}
    />
  );
}
