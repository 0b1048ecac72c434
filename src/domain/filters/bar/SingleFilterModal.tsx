import { type Ref, useContext, useImperativeHandle, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { ActionText } from '@/kit/core/screen/ActionText';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FilterProviderContext, SelectionContext, useFilter } from '../FilterProvider';
import { FilterWrapper } from '../inputs/FilterWrapper';
import { filterBarMessages as messages } from './filterBar.messages';
import { type FilterGroup, keyOfGroup } from './filterGroup';
import { useResetFilterSelection } from './useResetFilterSelection';
import { useValidationValues } from './useValidationValues';

export interface SingleFilterModalHandle {
  open: () => void;
  close: () => void;
}

interface SingleFilterModalProps {
  /** The group of filters to edit; without one there is no sheet. */
  selectedFilterGroup: FilterGroup | undefined;
  /** "Apply": what is chosen counts. The sheet waits to be closed. */
  onApply: () => void;
  onReset?: (group: FilterGroup) => void;
  /** Called once the sheet is gone. */
  onClose: () => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<SingleFilterModalHandle>;
}

/** A sheet for some filters of the nearest provider. Left without "Apply", it has changed nothing. */
export function SingleFilterModal({ selectedFilterGroup: group, ...props }: SingleFilterModalProps) {
  return group ? <FilterSheet key={keyOfGroup(group)} group={group} {...props} /> : null;
}

function FilterSheet({
  group,
  onApply,
  onReset,
  onClose,
  cx,
  testId = 'SingleFilterModal',
  ref,
}: Omit<SingleFilterModalProps, 'selectedFilterGroup'> & { group: FilterGroup }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const sheet = useRef<BottomSheetHandle>(null);
  const isApplied = useRef(false);
  // Filters are handed on to the sheet, which is drawn above all screens and outside of the provider.
  const readers = useContext(FilterProviderContext);
  const selection = useContext(SelectionContext);
  const { nonDefaultFiltersAreApplied, resetToDefaults } = useFilter();
  const restoreSelection = useResetFilterSelection(group);
  const { shouldDisplayErrorMessage: isIncomplete } = useValidationValues(group);
  const [hasTriedToApply, setHasTriedToApply] = useState(false);
  if (hasTriedToApply && !isIncomplete) setHasTriedToApply(false);
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.expand(),
    close: () => sheet.current?.close(),
  }));

  function apply() {
    setHasTriedToApply(isIncomplete);
    if (isIncomplete) return;
    isApplied.current = true;
    onApply();
  }

  function reset() {
    for (const filter of group) resetToDefaults(filter);
    onReset?.(group);
  }

  function close() {
    if (!isApplied.current) restoreSelection();
    onClose();
  }

  const footer = (
    <ScreenFooter gutter bottomInset>
      <Button variant="primary" fullWidth onClick={apply} testId={`${testId}.applyButton`}>
        {formatMessage(messages.apply)}
      </Button>
      <ErrorText align="center" testId={`${testId}.errorMessage`}>
        {hasTriedToApply && formatMessage(messages.atLeastOne)}
      </ErrorText>
    </ScreenFooter>
  );

  return (
    <BottomSheetModal
      ref={sheet}
      name="SingleFilterModal"
      BottomSheetProps={{
        enableContentPanningGesture: false,
        footer,
        onClose: close,
        ScrollViewProps: { bounces: false },
      }}
      ScreenHeaderProps={{
        title: group.map(({ title }) => title).join(' / '),
        TitleProps: { variant: 'h6' },
        estimatedActionSize: 38,
        leftAction: (
          <BackButton
            icon="close"
            aria-label={formatMessage(commonActions.close)}
            onClick={() => sheet.current?.close()}
            testId={`${testId}.CloseButton`}
          />
        ),
        rightAction: (
          <ActionText
            disabled={!nonDefaultFiltersAreApplied}
            onClick={reset}
            testId={`${testId}.ResetButton`}
          >
            {formatMessage(messages.reset)}
          </ActionText>
        ),
      }}
      ScreenContentProps={{ cx }}
      testId={testId}
    >
      <FilterProviderContext value={readers}>
        <SelectionContext value={selection}>
          {group.map((filter) => (
            <Box key={filter.id} cx={styles.filter}>
              {group.length > 1 && (
                <Text id={filter.id} component="h3" variant="secondaryBody1">
                  {filter.title}
                </Text>
              )}
              <FilterWrapper
                filter={filter}
                titleId={filter.id}
                submitOnNumericRangeChange
                testId="FilterWrapper"
              />
            </Box>
          ))}
        </SelectionContext>
      </FilterProviderContext>
    </BottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ filter: { gap: spacing(1), paddingVertical: spacing(1) } }));
