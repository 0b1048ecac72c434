import { type Ref, useId, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { Box } from '../Box';
import { ActiveItem, ActiveList } from '../dropdown/ActiveList';
import { focusItem } from '../dropdown/focusItem';
import { Hidden } from '../Hidden';
import { CloseOutlined } from '../icons/CloseOutlined';
import { SearchOutlined } from '../icons/SearchOutlined';
import { Pill } from '../Pill';
import { Text, type TextProps } from '../Text';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { Input } from './Input';
import { currentKeywordsMessage, keywordsMessages, removeByPressMessage } from './keywords.messages';
import { type KeywordsOptions, useKeywords } from './useKeywords';

export interface KeywordsFieldProps extends AccessibilityProps, KeywordsOptions {
  /** Heading of the chosen keywords, for screen readers only. */
  pillTitle?: string;
  headingComponent?: TextProps['component'];
  error?: boolean;
  disabled?: boolean;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Words that people type or pick, each of which can be taken away again. */
export function KeywordsField({
  keywords,
  onChange,
  selected,
  allowCustom,
  max,
  onMaxReached,
  onInputChange,
  pillTitle,
  headingComponent = 'h4',
  error,
  disabled,
  cx,
  testId,
  ref,
  ...props
}: KeywordsFieldProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const descriptionId = useId();
  const list = useRef<ViewInstance>(null);
  const { text, setText, chosen, suggestions, add, remove } = useKeywords({
    keywords,
    onChange,
    selected,
    allowCustom,
    max,
    onMaxReached,
    onInputChange,
  });
  const idOf = (part: string) => testId && `${testId}${part}`;

  return (
    <Box ref={ref} cx={cx} testId={testId}>
      <Input
        {...props}
        aria-describedby={descriptionId}
        value={text}
        error={error}
        disabled={disabled}
        submitBehavior="submit"
        onSubmitEditing={() => add(text)}
        onKeyPress={(event) => {
          const { key } = event.nativeEvent;
          if (key === 'ArrowDown' && suggestions.length > 0) focusItem(list.current);
          else if (key === 'Escape' && text) setText('');
          else return;
          event.preventDefault();
        }}
        onChange={({ target }) => setText(target.value)}
        endAdornment={<SearchOutlined color="secondary" />}
        testId={idOf('Input')}
      />
      <Hidden id={descriptionId}>
        <Text>{formatMessage(currentKeywordsMessage, { keywords: chosen.join(', ') })}</Text>
      </Hidden>
      {suggestions.length > 0 && (
        <Box ref={list} cx={styles.suggestions} testId={idOf('Dropdown')}>
          <ActiveList title={props['aria-label'] ?? text}>
            {suggestions.map((keyword, index) => (
              <ActiveItem key={keyword} onClick={() => add(keyword)} testId={idOf(`MenuItem${index}`)}>
                <Text>{keyword}</Text>
              </ActiveItem>
            ))}
          </ActiveList>
        </Box>
      )}
      <Box cx={styles.chosen}>
        <Hidden>
          <Text component={headingComponent}>{pillTitle ?? formatMessage(keywordsMessages.title)}</Text>
        </Hidden>
        {chosen.map((keyword) => (
          <Pill
            key={keyword}
            size="small"
            variant="tertiary"
            label={keyword}
            icon={CloseOutlined}
            disabled={disabled}
            onClick={() => remove(keyword)}
            aria-label={formatMessage(removeByPressMessage, { keyword })}
            testId={idOf('Pill')}
          />
        ))}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  suggestions: {
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
  },
  chosen: {
    minHeight: spacing(7),
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing(1),
    paddingVertical: spacing(1),
  },
}));
