import { type ReactNode, type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogTitle } from '@/kit/core/dialog/DialogTitle';
import { BackButton } from '@/kit/core/screen/BackButton';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useFilter } from '../FilterProvider';
import type { Filter } from '../filter';
import type { Selection } from '../selection';
import { FilterContainer } from './FilterContainer';
import { FilterWrapper } from './FilterWrapper';
import { filterModalMessages as messages } from './filterModal.messages';

interface FilterModalProps {
  open: boolean;
  /** Hears the selection, however the dialog was closed. */
  onClose: (selection: Selection) => void;
  /** Called before all filters are reset. */
  onAllFiltersReset?: () => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  /** Content above the filters. */
  children?: ReactNode;
}

const TITLE_ID = 'filter-modal-dialog-title';

/** All filters of the nearest provider in a dialog, each of which opens on a page of its own. */
export function FilterModal({
  open,
  onClose,
  onAllFiltersReset,
  cx,
  testId,
  ref,
  children,
}: FilterModalProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { resetToDefaults, collectFinalSelectedValues } = useFilter();
  const [openFilter, setOpenFilter] = useState<Filter>();
  const idOf = (part: string) => testId && `${testId}${part}`;
  const close = () => onClose(collectFinalSelectedValues());
  const showAll = () => setOpenFilter(undefined);

  function clear() {
    if (!openFilter) onAllFiltersReset?.();
    resetToDefaults(openFilter);
  }

  return (
    <Dialog
      ref={ref}
      variant="drawer"
      open={open}
      onClose={close}
      aria-labelledby={TITLE_ID}
      cx={[styles.root, cx]}
      testId={testId}
    >
      <Box cx={styles.header}>
        <Box cx={styles.side}>
          {openFilter ? (
            <BackButton onClick={showAll} testId={idOf('-Back')} />
          ) : (
            <BackButton
              icon="close"
              aria-label={formatMessage(commonActions.close)}
              onClick={close}
              testId={idOf('-Close')}
            />
          )}
        </Box>
        <DialogTitle id={TITLE_ID}>{openFilter?.title ?? formatMessage(messages.filters)}</DialogTitle>
        <Box cx={[styles.side, styles.end]}>
          <Button variant="flat" size="small" onClick={clear} testId={idOf('-Clear')}>
            {formatMessage(messages.clear)}
          </Button>
        </Box>
      </Box>
      <DialogContent scrollable>
        {openFilter ? (
          <FilterWrapper filter={openFilter} titleId={TITLE_ID} testId={idOf('-FilterWrapper')} />
        ) : (
          <FilterContainer
            variant="item"
            headingComponent="h2"
            onFilterFocused={setOpenFilter}
            testId={idOf('-FilterContainer')}
          >
            {children}
          </FilterContainer>
        )}
      </DialogContent>
      <DialogActions>
        <Button
          variant="primary"
          fullWidth
          onClick={openFilter ? showAll : close}
          testId={idOf('-PrimaryActionButton')}
        >
          {formatMessage(openFilter ? messages.applyFilter : messages.seeListings)}
        </Button>
      </DialogActions>
    </Dialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexGrow: 1 },
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing(2) },
  /** Header sides are alike, so that the title stays in the middle. */
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  end: { justifyContent: 'flex-end' },
}));
