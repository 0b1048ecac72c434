import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { useBusinessInventoryAnalytics } from '@/analytics/account/useBusinessInventoryAnalytics';
import { SearchInput } from '@/kit/features/search/SearchInput';
import { useInventoryDataProvider } from './InventoryDataProvider';
import { inventoryMessages as messages } from './inventory.messages';

const ID = 'InventorySearchBox';

/** Searches what one business sells, once the search key is pressed. */
export function InventorySearchBox() {
  const { formatMessage } = useIntl();
  const { businessUserId, queryFilter, setQueryFilter } = useInventoryDataProvider();
  const { logInventorySearch, logSearchBoxClick } = useBusinessInventoryAnalytics();
  const field = useRef<TextInputInstance>(null);
  const [text, setText] = useState(queryFilter);
  const [isFocused, setFocused] = useState(false);

  return (
    <SearchInput
      id={ID}
      role="searchbox"
      inputRef={field}
      value={text}
      placeholderText={formatMessage(messages.placeholder)}
      onChange={setText}
      onSearch={() => {
        setQueryFilter(text);
        logInventorySearch(businessUserId);
        field.current?.blur();
      }}
      onClear={() => {
        setText('');
        setQueryFilter('');
      }}
      // Pressed in a browser, "Cancel" first takes the focus from the field.
      showCancel={isFocused || text !== queryFilter}
      onCancel={() => {
        setText(queryFilter);
        field.current?.blur();
      }}
      onFocus={() => {
        setFocused(true);
        logSearchBoxClick(businessUserId);
      }}
      onBlur={() => setFocused(false)}
      testId={ID}
    />
  );
}
