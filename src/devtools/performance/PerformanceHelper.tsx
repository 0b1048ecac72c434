import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { hidePerformanceHelper, selectShowPerformanceHelper } from '@/state/slices/devSettings';
import { selectPerformance } from '@/state/slices/performance';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Draggable } from '../floating/Draggable';
import { PerformanceTimingGroup } from './PerformanceTimingGroup';

/** Floats over every screen and tells how long the start and the last move took. */
export function PerformanceHelper() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(selectShowPerformanceHelper);
  const timings = useAppSelector(selectPerformance);
  if (!isShown) return null;
  return (
    <Draggable initialHeight={1 / 3}>
      <Box cx={styles.frame} testId="PerformanceHelper">
        <PerformanceTimingGroup
          title="App Start"
          lowThreshold={3000}
          highThreshold={5000}
          timings={[
            { label: 'Native', value: timings.appStartNative },
            { label: 'Loading', value: timings.appStartLoading },
            { label: 'Ready', value: timings.appStartReady },
          ]}
        />
        <Box cx={styles.divider} />
        <PerformanceTimingGroup
          title="Navigation"
          lowThreshold={300}
          highThreshold={2000}
          timings={[
            { label: 'Loading', value: timings.navigationLoading },
            { label: 'Cached', value: timings.navigationCache },
            { label: 'Ready', value: timings.navigationReady },
          ]}
        />
        <IconButton
          aria-label="Close performance helper"
          onClick={() => dispatch(hidePerformanceHelper())}
          hitSlop={12}
          cx={styles.close}
          testId="PerformanceHelperCloseButton"
        >
          <CloseOutlined fontSize="small" />
        </IconButton>
      </Box>
    </Draggable>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  frame: {
    flexDirection: 'row',
    gap: spacing(1),
    padding: spacing(1),
    borderWidth: 2,
    borderColor: palette.grey[400],
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
  },
  divider: { width: 1, backgroundColor: palette.divider },
  close: {
    position: 'absolute',
    top: -12,
    right: -6,
    width: 24,
    height: 24,
    backgroundColor: palette.grey[200],
  },
}));
