import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import type { DimensionValue } from 'react-native';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ActiveItem, ActiveList } from '@/kit/core/dropdown/ActiveList';
import { useChangeAnnouncement } from '@/kit/core/hooks/useChangeAnnouncement';
import { useFocusLeave } from '@/kit/core/hooks/useFocusLeave';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { SearchInput, type SearchInputProps } from './SearchInput';
import { searchBoxMessages as messages } from './searchBox.messages';

export interface SearchPrediction {
  id: string;
  label: string;
  /** Follows the label. */
  suffix?: ReactNode;
}

export interface SearchBoxProps extends SearchInputProps {
  predictions: readonly SearchPrediction[];
  onPredictionClick: (prediction: SearchPrediction) => void;
  /** With it, an entry can be taken away. */
  onPredictionRemove?: (prediction: SearchPrediction) => void;
  menuListWidth?: DimensionValue;
}

/** A search field, and under it what its owner thinks that someone is about to search for. */
export function SearchBox({
  predictions,
  onPredictionClick,
  onPredictionRemove,
  menuListWidth = '100%',
  onFocus,
  onSearch,
  cx,
  ...input
}: SearchBoxProps) {
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();
  const styles = useStyles();
  const [focused, setFocused] = useState<'input' | 'list'>();
  const focusEvents = useFocusLeave(() => setFocused(undefined));
  const isOpen = focused !== undefined && predictions.length > 0;
  const title = formatMessage(messages.searchPredictionsTitle);

  const found = [
    predictions.length,
    formatMessage(messages.resultFoundHelpText),
    formatMessage(messages.recentSearchesHelpText),
    formatMessage(messages.helpText),
  ];
  const announcement = isOpen
    ? found.join(' ')
    : input.value && formatMessage(messages.resultNotFoundHelpText);
  useChangeAnnouncement((focused && announcement) || '');

  return (
    <Box {...focusEvents} cx={cx}>
      <SearchInput
        {...input}
        onFocus={() => {
          setFocused('input');
          onFocus?.();
        }}
        onSearch={() => {
          setFocused(undefined);
          onSearch?.();
        }}
        onDownArrow={() => setFocused('list')}
      />
      {isOpen && (
        <Box cx={[styles.dropdown, { width: menuListWidth }]}>
          <Text cx={[styles.title, !isMobile && styles.indented]}>{title}</Text>
          <ActiveList title={title} autoFocusItem={focused === 'list'}>
            {predictions.map((prediction) => (
              <Box key={prediction.id} role="presentation" cx={[styles.row, isMobile && styles.mobileRow]}>
                <ActiveItem
                  onClick={() => {
                    setFocused(undefined);
                    onPredictionClick(prediction);
                  }}
                  cx={styles.item}
                >
                  <Text noWrap cx={styles.label}>
                    {prediction.label}
                  </Text>
                  {prediction.suffix}
                </ActiveItem>
                {onPredictionRemove && (
                  <IconButton
                    aria-label={`${formatMessage(commonActions.delete)} ${prediction.label}`}
                    onClick={() => onPredictionRemove(prediction)}
                    cx={styles.remove}
                  >
                    <CloseOutlined cx={styles.removeIcon} />
                  </IconButton>
                )}
              </Box>
            ))}
          </ActiveList>
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  dropdown: {
    marginTop: spacing(0.5),
    paddingVertical: spacing(1),
    backgroundColor: palette.background.paper,
  },
  title: { fontSize: 20, lineHeight: 28 },
  indented: { marginLeft: spacing(2) },
  row: { height: 40, flexDirection: 'row', alignItems: 'center' },
  mobileRow: { height: 48, borderBottomWidth: 1, borderBottomColor: palette.divider },
  item: { flex: 1, minHeight: 0, height: '100%' },
  label: { flexShrink: 1 },
  remove: { height: '100%' },
  removeIcon: { width: 18, height: 18 },
}));
