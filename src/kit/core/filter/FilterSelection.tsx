import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import { Button } from '../Button';
import { Input } from '../form/Input';
import { IconButton } from '../IconButton';
import { Clear } from '../icons/Clear';
import { SearchOutlined } from '../icons/SearchOutlined';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { FilterSelectionInput, type FilterSelectionOption } from './FilterSelectionInput';
import { filterMessages as messages, showLessMessage, showMoreMessage } from './filter.messages';

export interface FilterSelectionProps {
  options: readonly FilterSelectionOption[];
  value: readonly FilterSelectionOption[];
  /** Called with the new choice, and whether the press has checked a row. */
  onChange: (value: FilterSelectionOption[], checked: boolean) => void;
  name: string;
  /** Several can be chosen. */
  multiple?: boolean;
  /** Puts a row for all options above them. */
  showSelectAll?: boolean;
  /** Puts a search field above the list, which is then never folded. */
  search?: boolean;
  /** How many rows the folded list shows. */
  limit?: number | string;
  /** Placeholder of the search field; also the word for what else an unfolded list shows. */
  placeholder?: string;
  /** The element that names the list. */
  titleId?: string;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

export const ALL_OPTION_ID = 'All';

const USUAL_LIMIT = 10;

/** Options to choose from. The caller holds what is chosen. */
export function FilterSelection({
  options,
  value,
  onChange,
  name,
  multiple = false,
  showSelectAll = false,
  search = false,
  limit,
  placeholder,
  titleId,
  cx,
  testId,
  ref,
}: FilterSelectionProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [text, setText] = useState('');
  const [isUnfolded, setIsUnfolded] = useState(false);
  const most = Number(limit) || USUAL_LIMIT;
  const restCount = search ? 0 : Math.max(0, options.length - most);
  const shown = search ? findOptions(options, text) : options.slice(0, isUnfolded ? undefined : most);
  if (options.length === 0 && !search) return null;

  function press(option: FilterSelectionOption, checked: boolean) {
    const others = value.filter(({ id }) => id !== option.id);
    if (!multiple) onChange([option], checked);
    else onChange(checked ? [...others, option] : others, checked);
  }

  return (
    <Box ref={ref} cx={cx} testId={testId}>
      {search && (
        <Input
          role="searchbox"
          aria-label={placeholder || formatMessage(messages.search)}
          placeholder={placeholder || formatMessage(messages.search)}
          value={text}
          onChange={({ target }) => setText(target.value)}
          startAdornment={<SearchOutlined color="primary" />}
          endAdornment={
            text !== '' && (
              <IconButton
                aria-label={formatMessage(messages.clearSearch)}
                onClick={() => setText('')}
                cx={styles.clear}
                testId={testId && `${testId}-clearMax`}
              >
                <Clear fontSize="small" />
              </IconButton>
            )
          }
        />
      )}
      <Box role={multiple ? 'group' : 'radiogroup'} aria-labelledby={titleId}>
        {showSelectAll && (
          <FilterSelectionInput
            option={{ id: ALL_OPTION_ID, label: formatMessage(messages.allOption), value: ALL_OPTION_ID }}
            name={name}
            multiple
            checked={value.length === options.length}
            onChange={(_, checked) => onChange(checked ? [...options] : [], checked)}
            testId={testId && `${testId}AllInput`}
          />
        )}
        {shown.map((option, index) => (
          <FilterSelectionInput
            key={option.label}
            option={option}
            name={name}
            multiple={multiple}
            checked={value.some(({ id }) => id === option.id)}
            onChange={press}
            cx={showSelectAll && styles.indented}
            testId={testId && `${testId}${index}Input`}
          />
        ))}
      </Box>
      {restCount > 0 && (
        <Button
          variant="flat"
          aria-expanded={isUnfolded}
          aria-label={
            placeholder &&
            formatMessage(isUnfolded ? showLessMessage : showMoreMessage, {
              total: restCount,
              type: placeholder.toLowerCase(),
            })
          }
          onClick={() => setIsUnfolded(!isUnfolded)}
          cx={styles.fold}
        >
          {formatMessage(isUnfolded ? messages.showLess : messages.showMore)}
        </Button>
      )}
    </Box>
  );
}

const findOptions = (options: readonly FilterSelectionOption[], text: string) =>
  options.filter(({ label }) => label.toLowerCase().includes(text.trim().toLowerCase()));

const useStyles = makeStyles(({ spacing }) => ({
  /** Clear button, whose touch area fills the end of the field's frame. */
  clear: { width: 44, marginRight: spacing(-1.5) },
  indented: { marginLeft: spacing(2) },
  fold: { alignSelf: 'flex-start' },
}));
